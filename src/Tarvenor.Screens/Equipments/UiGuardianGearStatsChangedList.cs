using Tarvenor.Model.Gear.ScreenSignals;
using Tarvenor.Ui.Widgets.Lists;

namespace Tarvenor.Ui.Screens.Equipments;

/// <summary>Counts the bonuses that a change of gear has changed from their old to their new values, one after the other.</summary>
public sealed class UiGuardianGearStatsChangedList : UiList
{
    UiGuardianGearChangeInfo m_lastChange;

    [Inject] public GuardianGearEquipChangedSignal EquipChangedSignal { get; set; }
    [Inject] public GuardianGearBreakAnimationsSignal BreakAnimationsSignal { get; set; }

    /// <summary>Seconds between the starts of two rows.</summary>
    [Authored] public float m_delay = 0.15f;

    public void DisplayGearChanges(UiGuardianGearChangeInfo change)
    {
        m_lastChange = change;
        NotifyDirty();
    }

    /// <summary>When the player returns to the screen, the last change is shown again.</summary>
    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        if (m_lastChange.IsEmpty) return;
        var changes = m_lastChange.GetChangedModifiers();
        BeginRefill();
        for (int i = 0; i < changes.Length; i++) ((UiGuardianGearStatsChangedEntry)AddEntry()).Init(changes[i], i * m_delay);
        EndRefill();
    }

    /// <summary>Hides all rows once the last one has finished counting.</summary>
    public void OnEntryFinished(UiGuardianGearStatsChangedEntry entry)
    {
        if (entry.Index == GetEntryCount() - 1) Clear();
    }

    protected override void AddListeners()
    {
        base.AddListeners();
        EquipChangedSignal.AddListener(DisplayGearChanges);
        BreakAnimationsSignal.AddListener(Stop);
    }

    protected override void RemoveListeners()
    {
        BreakAnimationsSignal.RemoveListener(Stop);
        EquipChangedSignal.RemoveListener(DisplayGearChanges);
        Stop();
        base.RemoveListeners();
    }

    void Stop()
    {
        foreach (var entry in m_activeEntryObjects) ((UiGuardianGearStatsChangedEntry)entry).StopAllAnimations();
        Clear();
    }
}
