using Tarvenor.Ui.Data.Rewards;
using Tarvenor.Ui.Framework.Dialogs;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Screens.Rewards;

/// Shows what was in a chest. Leaving lets it fly to where it is kept.
public sealed class UiUnboxingDialog : UiServerDrivenView
{
    /// Makes way for a third line of rewards.
    [Authored] public SceneObject m_chest;
    [Authored] public UiIcon m_chestIcon;
    [Authored] public Text m_contentTitle;
    [Authored] public UiRewardList m_list;
    [Authored] public UiButton m_takeBtn;
    /// Flashes when somebody taps beside it.
    [Authored] public Animator m_flashAnimator;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (LocalContext is not UiUnboxingData { IsValid: true } data) return;
        m_contentTitle.Value = data.Amount > 1 ? $"{data.Title} {UiTextTools.FormatProducedAmount(data.Amount)}" : data.Title;
        ShowChestIcon(data);
        // STAND-IN(guardians): a crafted piece of gear is only named; it needs its card, with a button that leads to the equipment.
        if (data.GuardianGear is { } gear && Data.GuardianGearDataProvider.GetGuardianGearDefinition(gear.DefinitionId) is { } plan)
            m_contentTitle.Value = $"{data.Title} {UiTextTools.GetGuardianGearName(plan.GroupId)}";
        m_list.SetRewards(data.Rewards, data.PaymentGifts);
        m_chest.SetActive(data.Rewards.Count + data.PaymentGifts.Count <= 2 * m_list.m_mostInALine);
    }

    protected override void OnContextChanged() => NotifyDirty();

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        m_takeBtn.SetClickCallback(OnTakeClick);
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        OverlayStack?.AddFlashAnimator(m_flashAnimator);
    }

    protected override void RemoveListeners()
    {
        OverlayStack?.RemoveFlashAnimator(m_flashAnimator);
        base.RemoveListeners();
    }

    void ShowChestIcon(UiUnboxingData data)
    {
        m_chestIcon.PreventIconChange = false;
        if (data.ChestSprite != null) m_chestIcon.ShowSprite(data.ChestSprite);
        else if (data.ChestItemType == null) m_chestIcon.ShowKind(UiIcon.DataType.Invalid);
        else
        {
            m_chestIcon.SetItem(data.ChestItemType);
            m_chestIcon.NotifyDirty();      // The item may be unchanged while a sprite was shown in between.
        }
    }

    bool OnTakeClick(UiButton button)
    {
        m_list.AnimatedToInventory();
        OverlayStack?.Close(OverlayType.Unboxing, immediate: false);
        return true;
    }
}
