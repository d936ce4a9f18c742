/*
 * Checks that a guardian material signal queues a popup only when the guardian is premium and not
 * yet summoned. The test adds the listener to a widget rig, swaps its popup opener for a recorder,
 * and dispatches signals. It then runs the recorded callbacks by hand: one tells whether the popup
 * has become pointless, the other selects the guardian to be shown.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Gallery.Samples.Data;
using Tarvenor.Model.Guardians;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Popups;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Ingame;
using static Tarvenor.Client.Tests.Ui.Widgets.WidgetRig;

namespace Tarvenor.Client.Tests.Ui;

public sealed class PremiumGuardianMaterialTests : IDisposable
{
    const string PHOENIX = "MONSTER_HEALER_PHOENIX", LION = "MONSTER_UNDERWORLD_LIGHT_LION", HUNTABLE = "MONSTER_ASSASSIN_FELINE";

    readonly WidgetRig _rig = new WidgetRig().WithPlayer();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_popup_is_queued_only_for_a_premium_guardian_that_is_not_summoned()
    {
        SampleGuardians.AddCaptivity();
        var listener = _rig.Canvas.Add<PremiumGuardianMaterialListener>();
        _rig.Rig.Step();
        var opener = new RecordingOpener();
        listener.PopupAutoOpener = opener;
        var added = Get<GuardianMaterialAddedSignal>();

        added.Dispatch(HUNTABLE);
        added.Dispatch(PHOENIX);
        Assert.False(Assert.Single(opener.Entries).IsExpired());
        // Summoning expires the entry that is already waiting. The second dispatch for the same
        // guardian must add none, or Assert.Single would fail.
        Get<GuardianOrders>().Summon(PHOENIX);
        added.Dispatch(PHOENIX);
        Assert.True(Assert.Single(opener.Entries).IsExpired());

        added.Dispatch(LION);
        opener.Entries[1].BeforeOpening();
        Assert.Equal(new(LION, 7), UiView.SelectionModel.SelectedGuardian);
    }

    sealed class RecordingOpener : UiPopupAutoOpener
    {
        /// <summary>
        /// Keeps both callbacks unexecuted and in queue order, so a test can evaluate expiry again
        /// after the state changes.
        /// </summary>
        public List<(Action BeforeOpening, Func<bool> IsExpired)> Entries { get; } = [];

        public override void Enqueue(DialogType type, Action? executeBefore = null, Func<bool>? isConditionExpired = null, Action? dropped = null) =>
            Entries.Add((executeBefore!, isConditionExpired!));
    }
}
