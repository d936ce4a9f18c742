using Tarvenor.Model.Cities;
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Fields;
using Tarvenor.Ui.Widgets.Floaters;

namespace Tarvenor.Ui.Hud.Visitors;

/// <summary>The visitor's chest: a countdown until it arrives, then a button that opens it.</summary>
public sealed class UiMysteryChestFloater : UiChestFloater
{
    public enum OpenBehaviour
    {
        VisitIngameSales = 0,
        OpenChest = 1,
    }

    [Inject] public VisitorRewardReceivedSignal VisitorRewardReceived { get; set; }
    [Inject] public VisitorOrders Orders { get; set; }

    /// <summary>True for a chest that is part of a dialog, which always shows it.</summary>
    [Authored] public bool m_useInDialog;
    [Authored] public OpenBehaviour m_openBehaviour = OpenBehaviour.OpenChest;

    public override bool ShouldBeActive => m_useInDialog || base.ShouldBeActive;

    /// <summary>Without the sales dialog, the chest has to be opened here.</summary>
    bool HasClaimingFunctionality => m_openBehaviour == OpenBehaviour.OpenChest || !Data.FeatureFlagDataProvider.IngameSalesEnabled();

    public override bool IsEnabled() => Data.VisitorDataProvider.GetVisitorId() != 0;
    public override bool CanBeOpened() => IsEnabled() && Data.VisitorDataProvider.GetRemainingTime() < 1;
    public override bool CanBeClicked() => !HasClaimingFunctionality || base.CanBeClicked();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        UpdateVisibility();
        m_caption!.Value = CanBeOpened()
            ? UiTextTools.Localize("base.ui.open_chest_btn")
            : UiTextTools.FormatRemainingTime(Data.VisitorDataProvider.GetRemainingTime(), twoParts: true);
    }

    public override bool OnClick(UiButton button)
    {
        bool claims = HasClaimingFunctionality;
        m_dialogType = claims ? DialogType.Invalid : DialogType.IngameSales;
        bool isOpening = base.OnClick(button);
        return claims ? Orders.ClaimReward(Data.VisitorDataProvider.GetVisitorId()) : isOpening;
    }

    public override void PostConstruct()
    {
        base.PostConstruct();
        if (!m_useInDialog) VisitorRewardReceived.AddListener(OnRewardReceived);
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
        m_button!.Button!.Clicked += TellWhatComes;
    }

    /// <summary>The caption has only room for the time.</summary>
    void TellWhatComes()
    {
        if (CanBeClicked() || Data.VisitorDataProvider.GetNextChestType() is not { } chest) return;
        UiToast.Show(this, UiTextTools.Label(UiTextTools.Localize($"base.visitor.{chest}"), m_caption!.Value));
    }

    /// <summary>Wherever the chest was claimed, the floater of the in-game screen shows what was in it. The next visitor is known by then.</summary>
    static void OnRewardReceived()
    {
        var visitor = Data.VisitorDataProvider;
        var reward = new Resp.Reward { category = visitor.GetRewardCategory() ?? "", type = visitor.GetRewardType() ?? "", amount = visitor.GetRewardAmount() };
        string? chest = visitor.GetPreviousChestType();
        OverlayStack?.Push(OverlayType.Unboxing, new UiUnboxingData(UiTextTools.Localize($"base.visitor.{chest}"), [reward]) { ChestItemType = chest });
    }
}
