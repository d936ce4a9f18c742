using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Profiles;

/// <summary>Base class for the badges on a player's portrait.</summary>
public abstract class PlayerProfileImageDecorator : UiServerDrivenView
{
    public abstract void Init(UiPlayerInfo player);
}
