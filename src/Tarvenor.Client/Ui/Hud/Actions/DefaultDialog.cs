namespace Tarvenor.Ui.Hud.Actions;

/// <summary>The dialog that a click on a building opens.</summary>
public enum DefaultDialog
{
    None = -1,
    Status = 0,
    Upgrade = 1,
    Enter = 2,
}
