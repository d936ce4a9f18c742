using Tarvenor.Model.Items;
using Tarvenor.Net;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Items;
using static Tarvenor.Proto.Request.ItemTargetType;

namespace Tarvenor.Ui.Hud.Unlocks;

/// Offers a second builder for some time: for items that the player has, else for ankhs.
public sealed class UiPremiumUnlockOverlay : UiServerDrivenView
{
    UiPremiumUnlockContext m_context = new();

    [Inject] public PremiumBuildingQueueUnlockViewModel ViewModel { get; set; }
    [Inject] public IItemsService ItemsService { get; set; }
    [Inject] public AnswerWatch AnswerWatch { get; set; }

    [Authored] public Text m_headline;
    [Authored] public SceneObject m_notEnoughTime;
    [Authored] public UiItemSlot m_itemSlot;
    /// How long the work takes, and how long the builder stays.
    [Authored] public StatPart m_taskDuration, m_remainingEffectDuration;
    [Authored] public SceneObject m_useAreaWithSlider;
    [Authored] public AmountPart m_slider;
    [Authored] public UiButton m_closeBtn, m_useButton;
    [Authored] public ButtonPart m_useLook;
    [Authored] public UiInstantButton m_buyButton;
    [Authored] public Animator[] m_flashAnimators = [];

    int Amount => m_context.ItemId != null ? (int)m_slider.Value : ViewModel.GetNeededAmount();

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_headline.Value = ViewModel.GetHeadlineText();
        m_notEnoughTime.SetActive(ViewModel.HighlightTime);
        m_taskDuration.SceneObject.SetActive(m_context.TaskDuration > 0);
        m_taskDuration.Show(Time(m_context.TaskDuration));

        int amount = Amount, price = ViewModel.GetPrice(amount);
        long stays = ViewModel.GetRemainingSeconds(), gained = ViewModel.GetGainedSeconds(amount);
        m_remainingEffectDuration.Label.Value = UiTextTools.Localize(ViewModel.IsExtending ? "base.label.time_left" : "base.label.duration");
        if (ViewModel.IsExtending) m_remainingEffectDuration.ShowNew(Time(stays), Time(stays + gained));
        else m_remainingEffectDuration.Show(Time(gained));

        m_useButton.SceneObject.SetActive(price == 0);
        m_buyButton.SceneObject.SetActive(price > 0);
        m_useLook.Caption!.Value = m_buyButton.m_look.Caption!.Value = ViewModel.GetActionText();
        m_buyButton.SetCost(price, 0, includeRequiredResources: false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_slider.Changed += _ => NotifyDirty();
        m_closeBtn.SetClickCallback(_ => Close());
        m_useButton.SetClickCallback(_ => Order("use", Use));
        m_buyButton.SetSuccessClickCallback(_ => Order("consume", Consume));
        m_buyButton.SetFailureClickCallback(_ => Close());
        UpdateEventType(UiLogicEventType.OneSecondUpdate | UiLogicEventType.ItemData);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
        Initialize();
    }

    /// When the overlay opens for the first time, it is there before its context.
    protected override void OnContextChanged()
    {
        base.OnContextChanged();
        if (LocalContext != null && PostConstructCompleted) Initialize();
    }

    protected override void RemoveListeners()
    {
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    void Initialize()
    {
        m_context = LocalContext as UiPremiumUnlockContext ?? new();
        ViewModel.Initialize(m_context);
        int owned = ViewModel.GetItemsOwned();
        m_itemSlot.SetItem(ViewModel.GetItemName(), m_context.ItemId != null ? owned : ViewModel.GetNeededAmount());
        m_useAreaWithSlider.SetActive(m_context.ItemId != null && owned > 1);
        m_slider.SetRange(1, owned);
        m_slider.SetSilently(1);
        NotifyDirty();
    }

    void Use() => ItemsService.Use(Data.ItemsDataProvider.GetId(ViewModel.GetItemName()), ViewModel.GetItemTargetId(), ItemTargetType_TASK_QUEUE, Amount);
    void Consume() => ItemsService.Consume(ViewModel.GetItemName(), ViewModel.GetItemTargetId(), ItemTargetType_TASK_QUEUE, Amount, useDiscount: false);

    /// Whoever opened this goes on when the builder is there.
    bool Order(string method, Action send)
    {
        var context = m_context;
        context.IsOrdered = true;
        AnswerWatch.Run<object>("items", method, send, static _ => { }, _ => context.IsOrdered = false);
        return Close();
    }

    static string Time(long seconds) => UiTextTools.FormatDurationTotalHours((uint)Math.Clamp(seconds, 0, uint.MaxValue));

    static bool Close()
    {
        OverlayStack?.Close(OverlayType.UnlockPremium, immediate: false);
        return true;
    }
}
