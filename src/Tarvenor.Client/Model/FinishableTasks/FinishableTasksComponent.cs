using Tarvenor.Ui.Data.Buildings;
using Tarvenor.Ui.Data.Ceremonies;
using Tarvenor.Ui.Data.Definitions;
using Tarvenor.Ui.Data.Times;

namespace Tarvenor.Model.FinishableTasks;

/// <summary>Watches for work that is so close to its end that the player can finish it free of charge.</summary>
public sealed class FinishableTasksComponent
{
    /// <summary>Tasks are identified by the time from which they can be finished free of charge.</summary>
    readonly HashSet<long> m_active = [];
    readonly HashSet<long> m_announced = [];
    readonly List<int> m_slots = [];

    [Inject] public NewFinishableTaskSignal NewFinishableTaskSignal { get; set; }
    [Inject] public IStartupDataProvider StartupData { get; set; }
    [Inject] public IBuildingDataProvider Buildings { get; set; }
    [Inject] public IBuildingProgressProvider BuildingProgress { get; set; }
    [Inject] public ICeremoniesDataProvider Ceremonies { get; set; }
    [Inject] public IServerTimeDataProvider ServerTime { get; set; }

    /// <summary>Called once a second.</summary>
    public void Tick()
    {
        m_active.Clear();
        CollectBuildings();
        CollectCeremony();
        bool isNew = false;
        foreach (long task in m_active) isNew |= !m_announced.Contains(task);
        m_announced.Clear();
        foreach (long task in m_active) m_announced.Add(task);
        if (isNew) NewFinishableTaskSignal.Dispatch();
    }

    void CollectBuildings()
    {
        long freeDuration = StartupData.GetBuildingFreeSpeedUpDurationSecs();
        foreach (int slotId in Buildings.GetNonIdleSlots(m_slots)) Collect(BuildingProgress.GetTaskEndTime(slotId), freeDuration);
    }

    void CollectCeremony() => Collect(Ceremonies.GetFinishedTime(Ceremonies.GetCeremonyInProgress()), Ceremonies.GetFreeSpeedUpTime());

    void Collect(long endTime, long freeDuration)
    {
        long remaining = endTime - ServerTime.CurrentTime;
        if (remaining > 0 && remaining <= freeDuration) m_active.Add(endTime - freeDuration);
    }
}
