using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Views;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>The card of a kind of troop: its picture, the symbol of its attribute, an amount and optionally its name.</summary>
public sealed class UiTroopSlot3 : UiServerDrivenView
{
    int m_currentAmount, m_maxAmount;
    bool m_shownName = true;

    [Authored] public UiIcon m_troopIcon;
    [Authored] public UiIcon m_typeIcon;
    [Authored] public SceneObject m_lock;
    [Authored] public Text? m_amountLbl;
    [Authored] public Text? m_troopName;

    public UiTroopId TroopType { get; private set; }

    /// <summary>Greys the picture out and shows a lock on it.</summary>
    public bool Locked
    {
        set
        {
            m_troopIcon.m_image.Material = (value ? Art.Grey : null)!;
            m_lock.SetActive(value);
            m_typeIcon.SceneObject.SetActive(!value);
        }
    }

    public int GetAmount() => m_currentAmount;
    public int GetMaxAmount() => m_maxAmount;

    /// <param name="amount">-1 shows the maximum.</param>
    public void SetTroopType(UiTroopId type, int maxAmount, int amount = -1)
    {
        TroopType = type;
        m_maxAmount = maxAmount;
        m_currentAmount = amount == -1 ? maxAmount : amount;
        m_troopIcon.SetTroop(type);
        m_typeIcon.OptionalTroopType = type;
        if (m_shownName) m_troopName?.Value = UiTextTools.GetTroopType(type);
        NotifyDirty();
    }

    public void ShowName(bool show)
    {
        m_shownName = show;
        m_troopName?.SceneObject.SetActive(show);
    }

    /// <summary>An amount below the new maximum is raised to it.</summary>
    public void SetMaxAmount(int maxAmount)
    {
        m_maxAmount = maxAmount;
        if (m_currentAmount < maxAmount) SetAmount(maxAmount);
    }

    /// <summary>False if the amount was shown already.</summary>
    public bool SetAmount(int amount)
    {
        if (amount == m_currentAmount) return false;
        m_currentAmount = amount;
        NotifyDirty();
        return true;
    }

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        m_amountLbl?.Value = UiTextTools.FormatTroopAmount(m_currentAmount);
    }
}
