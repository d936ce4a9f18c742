using Tarvenor.Frame.ServerTime;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.Modifiers;
using Tarvenor.Rules;

namespace Tarvenor.Model.FinishableTasks;

/// Watches for work that has so little time left that the player may finish it for nothing.
public sealed class FinishableTasksComponent
{
    /// A task is known by the moment from which it may be finished.
    readonly HashSet<long> m_active = [];
    readonly HashSet<long> m_announced = [];

    [Inject] public NewFinishableTaskSignal NewFinishableTaskSignal { get; set; }
    [Inject] public StartupDataModel StartupDataModel { get; set; }
    [Inject] public BuildingsModel BuildingsModel { get; set; }
    [Inject] public CeremoniesModel CeremoniesModel { get; set; }
    [Inject] public ModifierDataModel ModifierDataModel { get; set; }
    [Inject] public ServerTimeModel ServerTimeModel { get; set; }

    /// Once a second.
    public void Tick()
    {
        m_active.Clear();
        CollectBuildings();
        CollectCeremony();
        bool isNew = !m_active.IsSubsetOf(m_announced);
        m_announced.Clear();
        m_announced.UnionWith(m_active);
        if (isNew) NewFinishableTaskSignal.Dispatch();
    }

    void CollectBuildings()
    {
        long freeDuration = FreeDuration(StartupDataModel.GetFreeSpeedUpDurationSecs(), Shr.ModifierTarget.ModifierTarget_FREE_SPEED_UP_TIME);
        foreach (int slotId in BuildingsModel.GetNonIdleSlots()) Collect(BuildingsModel.GetBySlotId(slotId)?.levelChange?.doneAt ?? 0, freeDuration);
    }

    /// Only a bonus lets the player end a ceremony early.
    void CollectCeremony() =>
        Collect(CeremoniesModel.GetCeremonyInProgress()?.worshipProduction?.doneAt ?? 0, FreeDuration(0, Shr.ModifierTarget.ModifierTarget_CEREMONY_FREE_SPEED_UP_TIME));

    long FreeDuration(long seconds, Shr.ModifierTarget target)
    {
        ModifierDataModel.GetModifierBonusSum(target, out float share, out float more);
        return GameRound.Down(seconds * (1.0 + share) + more);
    }

    void Collect(long endTime, long freeDuration)
    {
        long remaining = endTime - ServerTimeModel.CurrentTime;
        if (remaining > 0 && remaining <= freeDuration) m_active.Add(endTime - freeDuration);
    }
}
