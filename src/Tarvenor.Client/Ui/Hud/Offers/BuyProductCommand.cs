using Tarvenor.Model.Payments;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Selections;
using Tarvenor.Ui.Framework.Views;

namespace Tarvenor.Ui.Hud.Offers;

/// <summary>Tells a player who wants to buy a product that nothing is sold for real money, and leads to the missions, which pay ankhs.</summary>
public sealed class BuyProductCommand : Command
{
    [Inject] public TvProduct Product { get; set; }

    public override void Execute() => UiView.MessageBox?.ShowInfo("base.payment.no_real_money", "base.payment.earn_ankhs_here", "base.payment.to_missions",
        "base.ui.CANCEL", _ => DialogType.Affairs.OpenDialog(new AffairsContext(AffairsSubscreen.Missions), closeOthers: true), cbkcancel: null);
}
