/*
 * Opens the premium unlock overlay for the building queue, with the shared UiView.Data in its view
 * model and a fixed task duration.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Hud.Unlocks;
using Tarvenor.Ui.Screens.Unlocks;

namespace Tarvenor.Gallery.Screens;

[Preview("Overlay.UnlockPremium")]
sealed class UnlockPremiumSample : WindowSample<UnlockPremiumScene>
{
    protected override IDialogContext OpenWith() =>
        new UiPremiumUnlockContext(new PremiumBuildingQueueUnlockViewModel { Data = UiView.Data }) { m_taskDuration = 100_000 };
}
