using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Framework.Dialogs;

/// <summary>The cross of a centred panel. It leaves the dialog, overlay or box around it the same way as Escape does.</summary>
public sealed class UiCloseWindowButton : UiView
{
    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        Get<UiButton>()!.SetClickCallback(Close);
    }

    bool Close(UiButton button)
    {
        if (GetInParents<UiOpenCloseAnimator>() is not { IsOpen: true } window) return false;
        if (window is UiDialog dialog) return dialog.OnBtBack(button);
        if (window.GetInParents<UiOverlayStack>() is { } overlays) overlays.Pop();
        else if (window.GetInParents<Boxes.UiMessageBoxManager>() is { } boxes) boxes.Close(window);
        else window.Close();
        return true;
    }
}
