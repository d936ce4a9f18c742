namespace Tarvenor.Ui.Hud.Actions;

/// What a tap on a building opens.
public enum DefaultDialog
{
    None = -1,
    Status = 0,
    Upgrade = 1,
    Enter = 2,
}
