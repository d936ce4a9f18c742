using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Buttons;

namespace Tarvenor.Ui.Widgets.Troops;

/// <summary>The row in which the player chooses how many troops of one kind to take. It owns no amount:
/// its host decides what is accepted and passes that back.</summary>
public sealed class UiTroopSetupEntry : Component
{
    /// <summary>Returns the amount that the host has accepted.</summary>
    public delegate int AmountChangedEvent(UiTroopId troop, int amount);
    public delegate bool TroopAddedEvent(UiTroopId troop);
    public delegate bool TroopRemovedEvent(UiTroopId troop);
    /// <summary>Asks the host to choose the amount by its own rule.</summary>
    public delegate bool BestFitEvent(UiTroopId troop);

    /// <summary>For each second that a step button is held: the share of all troops that it moves per second, and the least number.</summary>
    static readonly (float Share, float Least)[] s_holdPhases = [(0.05f, 60), (0.2f, 120), (0.5f, 180)];

    AmountChangedEvent? m_onAmountChanged;
    TroopAddedEvent? m_onTroopAdded;
    TroopRemovedEvent? m_onTroopRemoved;
    BestFitEvent? m_onTroopBestFit;
    bool m_ignoreModelUpdate;
    /// <summary>Less than one troop, which the next frame of a held step button adds.</summary>
    float m_heldRest;

    [Authored] public UiTroopSlot3 m_troopSlot;
    [Authored] public Text m_troopCurrentAmount;
    [Authored] public Text m_troopMaxAmount;
    [Authored] public Slider m_troopAmountSlider;
    [Authored] public UiConstantPressButton m_buttonMinus;
    [Authored] public UiConstantPressButton m_buttonPlus;
    [Authored] public UiButton? m_troopImageButton;

    public UiTroopId TroopId { get; private set; }
    public int CurrentAmount { get; private set; } = -1;
    public int MaxAmount { get; private set; } = -1;

    public void Initialize(UiTroopId troop, AmountChangedEvent amountChanged, TroopAddedEvent added, TroopRemovedEvent removed, BestFitEvent? bestFit = null)
    {
        if (troop == TroopId && amountChanged == m_onAmountChanged && added == m_onTroopAdded && removed == m_onTroopRemoved) return;
        TroopId = troop;
        m_onAmountChanged = amountChanged;
        m_onTroopAdded = added;
        m_onTroopRemoved = removed;
        m_onTroopBestFit = bestFit;
        m_troopSlot.SetTroopType(troop, 0);
    }

    /// <param name="maxSliderAmount">-1 lets the slider reach all available troops.</param>
    public void SetData(int currentAmount, int maxTroopAmount, int maxSliderAmount = -1)
    {
        if (maxTroopAmount != MaxAmount) m_troopMaxAmount.Value = UiTextTools.Fill("base.troops.of_x", UiTextTools.FormatTroopAmount(maxTroopAmount));
        if (currentAmount != CurrentAmount) m_troopCurrentAmount.Value = UiTextTools.FormatTroopAmount(currentAmount);
        MaxAmount = maxTroopAmount;
        CurrentAmount = currentAmount;
        m_ignoreModelUpdate = true;
        m_troopAmountSlider.SetRange(0, maxSliderAmount == -1 ? maxTroopAmount : maxSliderAmount);
        m_troopAmountSlider.Value = currentAmount;
        m_ignoreModelUpdate = false;
    }

    protected override void OnWake()
    {
        m_troopAmountSlider.Changed += OnAmountWished;
        m_troopImageButton?.SetClickCallback(OnPictureClick);
        m_buttonPlus.SetClickCallback(_ => m_onTroopAdded?.Invoke(TroopId) ?? false);
        m_buttonMinus.SetClickCallback(_ => m_onTroopRemoved?.Invoke(TroopId) ?? false);
        m_buttonPlus.OnPressUpdate += OnHold;
        m_buttonMinus.OnPressUpdate += OnHold;
    }

    bool OnPictureClick(UiButton button)
    {
        m_onTroopBestFit?.Invoke(TroopId);
        return m_onTroopBestFit != null;
    }

    void OnHold(UiButton button, float seconds, int phase)
    {
        var (share, least) = s_holdPhases[Math.Min(phase, s_holdPhases.Length - 1)];
        float moved = m_heldRest + Math.Max(share * MaxAmount, least) * Time.Delta;
        int step = (int)moved;
        m_heldRest = moved - step;
        if (step > 0) OnAmountWished(Math.Clamp(CurrentAmount + (button == m_buttonPlus ? step : -step), 0, Math.Max(0, MaxAmount)));
    }

    void OnAmountWished(float value)
    {
        if (m_onAmountChanged == null || m_ignoreModelUpdate) return;
        int wished = (int)Math.Round(value);
        int accepted = m_onAmountChanged(TroopId, wished);
        if (accepted != wished) m_troopAmountSlider.SetSilently(accepted);
    }
}
