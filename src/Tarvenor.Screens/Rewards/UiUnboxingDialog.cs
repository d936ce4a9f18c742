/*
 * Displays an opened chest or a crafted piece of gear, read from LocalContext whenever
 * UpdateContent runs. Whether GuardianGear is set decides which half is visible: the list with its
 * claim button, or the gear card with its two buttons. The list is measured after it is filled,
 * and its line count sizes the frame and decides whether the chest stays. The three buttons all
 * end in OnCloseClick, which closes the overlay through the stack.
 */
using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Signals;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Screens.Gear;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// <summary>Shows the contents of a chest, which fly to their stocks when the player closes it, or a newly crafted piece of gear.</summary>
public sealed class UiUnboxingDialog : UiServerDrivenView
{
    /// <summary>
    /// The most lines that the frame shows at once. From this number on, the chest gives up its
    /// room.
    /// </summary>
    const int MOST_LINES = 3;

    [Inject] public UiOpenGuardianScreenSignal OpenGuardianScreenSignal { get; set; }

    /// <summary>Is hidden when the rewards need its room.</summary>
    [Authored] public SceneObject m_chest;
    [Authored] public UiIcon m_chestIcon;
    [Authored] public Text m_contentTitle;
    [Authored] public UiRewardList m_list;
    /// <summary>Scrolls a list that is higher than the screen has room for.</summary>
    [Authored] public SceneObject m_listFrame;
    [Authored] public GearInfoComponent m_gearInfoComponent;
    /// <summary>The last two are shown for gear.</summary>
    [Authored] public UiButton m_takeBtn, m_takeGearBtn, m_equipBtn;
    /// <summary>The buttons flash after a click beside them.</summary>
    [Authored] public Animator[] m_flashAnimators = [];

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // A context of another type, or an invalid one, leaves the contents as they are.
        if (LocalContext is not UiUnboxingData { IsValid: true } data) return;
        // The amount joins the title only from 2 up. A single chest shows the bare title.
        m_contentTitle.Value = data.Amount > 1 ? $"{data.Title} {UiTextTools.FormatProducedAmount(data.Amount)}" : data.Title;
        ShowChestIcon(data);
        bool isGear = data.GuardianGear != null;
        m_listFrame.SetActive(!isGear);
        m_takeBtn.SceneObject.SetActive(!isGear);
        m_gearInfoComponent.SceneObject.SetActive(isGear);
        m_takeGearBtn.SceneObject.SetActive(isGear);
        m_equipBtn.SceneObject.SetActive(isGear);
        if (data.GuardianGear is { } gear && Data.GuardianGearDataProvider.GetGuardianGearDefinition(gear.DefinitionId) is { } plan)
            m_gearInfoComponent.UpdateContent(gear.Modifiers, gear.GuardianId, plan, showBoundState: true);
        m_list.SetRewards(data.Rewards, data.PaymentGifts);
        // Counted only now, because SetRewards has to fill the list first.
        int lines = m_list.GetLineCount();
        // Two lines give a frame for two lines. Five lines give a frame for three, and the rest is
        // reached by scrolling.
        var size = m_list.GetSize(Math.Min(lines, MOST_LINES));
        m_listFrame.Sized(size.X, size.Y);
        // With two lines of rewards the chest is shown, with three it is hidden. Gear hides it in
        // either case.
        m_chest.SetActive(!isGear && lines < MOST_LINES);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_takeBtn.SetClickCallback(OnCloseClick);
        m_takeGearBtn.SetClickCallback(OnCloseClick);
        m_equipBtn.SetClickCallback(OnGoToInventoryClick);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        foreach (var animator in m_flashAnimators) OverlayStack?.AddFlashAnimator(animator);
    }

    protected override void RemoveListeners()
    {
        // Mirrors AddListeners in reverse order: the animators leave the stack before the base
        // class removes its own listeners.
        foreach (var animator in m_flashAnimators) OverlayStack?.RemoveFlashAnimator(animator);
        base.RemoveListeners();
    }

    void ShowChestIcon(UiUnboxingData data)
    {
        // Cleared before the picture is chosen, because each branch below changes the icon.
        m_chestIcon.PreventIconChange = false;
        // A sprite wins over an item type. With neither, the icon is set to the Invalid kind.
        if (data.ChestSprite != null) m_chestIcon.ShowSprite(data.ChestSprite);
        else if (data.ChestItemType == null) m_chestIcon.ShowKind(UiIcon.DataType.Invalid);
        else
        {
            m_chestIcon.SetItem(data.ChestItemType);
            m_chestIcon.NotifyDirty();      // The item may be unchanged while a sprite was shown in between.
        }
    }

    bool OnCloseClick(UiButton button)
    {
        OverlayStack?.Close(OverlayType.Unboxing, immediate: false);
        return true;
    }

    bool OnGoToInventoryClick(UiButton button)
    {
        // The signal for the equipment tab goes out before the overlay is told to close.
        OpenGuardianScreenSignal.Dispatch(UiGuardianTabType.Equipment);
        return OnCloseClick(button);
    }
}
