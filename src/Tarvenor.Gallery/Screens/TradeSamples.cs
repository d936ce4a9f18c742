/*
 * Opens the trade window on a context for member 103, with Choose joining the player to a sample
 * alliance as an ordinary member, not its leader.
 */
using Tarvenor.Gallery.Samples;
using Tarvenor.Gallery.Samples.Alliances;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Screens.Trades;

namespace Tarvenor.Gallery.Screens;

/// <summary>Goods for another member of the alliance.</summary>
[Preview("Overlay.Trade")]
class TradeSample : WindowSample<TradeScene>
{
    const int MEMBER = 103;

    protected override void Choose() => SampleMembership.Join(Context.Root!.Binder, leads: false);
    protected override IDialogContext OpenWith() => new TradeContext(MEMBER);
}
