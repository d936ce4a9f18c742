using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud;

/// The row of buttons below the game. It holds what can be done at the place where the player is.
public sealed class UiActionBar : UiSelectedBuildingListener;
