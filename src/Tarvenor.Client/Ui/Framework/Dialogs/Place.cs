using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>Where the player stood when he asked the server for something. Models take in an answer at any time,
/// but screens open and close only for a player who still waits there.</summary>
public readonly record struct Place(DialogType Dialog, int Opening)
{
    public static Place Here => UiView.DialogManager is { } dialogs ? new(dialogs.GetCurrentDialogType(), dialogs.Openings) : default;

    public bool IsLeft => this != Here;
}
