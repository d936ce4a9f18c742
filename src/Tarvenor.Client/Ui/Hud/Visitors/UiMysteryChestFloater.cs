using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Hud.Visitors;

/// The chest that visitors bring now and then: how long until it comes, and then a click opens it.
public sealed class UiMysteryChestFloater : UiChestFloater
{
    [Inject] public VisitorRewardReceivedSignal VisitorRewardReceived { get; set; }
    [Inject] public VisitorOrders Orders { get; set; }

    public override bool IsEnabled() => Data.VisitorDataProvider.GetVisitorId() != 0;
    public override bool CanBeOpened() => Data.VisitorDataProvider.GetRemainingTime() < 1;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateVisibility();
        m_caption!.Value = CanBeOpened()
            ? UiTextTools.Localize("base.ui.open_chest_btn")
            : UiTextTools.FormatRemainingTime((uint)Data.VisitorDataProvider.GetRemainingTime(), twoParts: true);
    }

    public override bool OnClick(UiButton button)
    {
        base.OnClick(button);
        return Orders.ClaimReward(Data.VisitorDataProvider.GetVisitorId());
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        VisitorRewardReceived.AddListener(OnRewardReceived);
    }

    protected override void PreDestruct()
    {
        VisitorRewardReceived.RemoveListener(OnRewardReceived);
        base.PreDestruct();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateEventType(UiLogicEventType.VisitorChanged | UiLogicEventType.OneSecondUpdate);
    }

    /// The next visitor is known by then.
    static void OnRewardReceived()
    {
        var visitor = Data.VisitorDataProvider;
        var reward = new Resp.Reward { category = visitor.GetRewardCategory() ?? "", type = visitor.GetRewardType() ?? "", amount = visitor.GetRewardAmount() };
        string? chest = visitor.GetPreviousChestType();
        OverlayStack?.Push(OverlayType.Unboxing, new UiUnboxingData(UiTextTools.Localize($"base.visitor.{chest}"), [reward]) { ChestItemType = chest });
    }
}
