/*
 * Shows one guardian for the list, which calls Initialize again at each refill.
 */
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Guardians;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.MarchSetups.Leaders;

/// <summary>The card of a guardian who can march. A click chooses him.</summary>
public sealed class UiMarchSetupGuardianEntry : UiListEntry
{
    [Authored] public UiGuardianImage m_guardian;
    [Authored] public UiButton m_button;

    public string GuardianId { get; private set; } = "";

    public void Initialize(string guardianId)
    {
        GuardianId = guardianId;
        m_guardian.Apply(guardianId, Data.PlayerDataProvider.GetId());
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        // The callback is set once but reads GuardianId at the click, so a card refilled with
        // another guardian chooses that one.
        m_button.SetClickCallback(_ =>
        {
            ((UiMarchSetupGuardianList)List).Choose(GuardianId);
            return true;
        });
    }
}
