using Tarvenor.Ui.Data.Players;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Screens.Profiles;

/// Base class for the badges on a player's portrait.
public abstract class PlayerProfileImageDecorator : UiServerDrivenView
{
    public abstract void Init(UiPlayerInfo player);
}
