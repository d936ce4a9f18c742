/*
 * Dispatches `PlayerId` when `m_button` is clicked. The click callback is set in `AddListeners`
 * and cleared in `RemoveListeners`, so the button reacts only between these two calls.
 */
using Tarvenor.Model.PlayerProfiles;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Widgets.Buttons;

/// <summary>Opens the profile of a player.</summary>
public sealed class UiOpenPlayerProfileButton : UiServerDrivenView
{
    const int NOBODY = -1;

    [Inject] public UiOpenPlayerProfileByIdSignal OpenPlayerProfileSignal { get; set; }

    [Authored] public UiButton m_button;

    [field: Authored] public int PlayerId { get; set; } = NOBODY;

    protected override void AddListeners()
    {
        base.AddListeners();
        m_button.SetClickCallback(OnClick);
    }

    protected override void RemoveListeners()
    {
        m_button.SetClickCallback(null);
        base.RemoveListeners();
    }

    bool OnClick(UiButton button)
    {
        // `NOBODY` is the value until an id is set; it opens nothing and answers false.
        if (PlayerId == NOBODY) return false;
        OpenPlayerProfileSignal.Dispatch(PlayerId);
        return true;
    }
}
