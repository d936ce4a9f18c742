using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Notifications;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Troops;

/// <summary>The troops and fortifications in the city, one record for each kind. Records of troops that are away with a march do not count.</summary>
public sealed class TroopDataModel : TvModel
{
    readonly ProtobufDictionary<UiTroopId, Resp.Troop> m_troops;

    public TroopDataModel() => m_troops = new(this);

    [Inject] public TroopDataModelChangedSignal ChangedSignal { get; set; }
    [Inject] public TroopProductionFinishedSignal ProductionFinishedSignal { get; set; }
    [Inject] public TroopHealFinishedSignal HealFinishedSignal { get; set; }
    [Inject] public NotificationTroopProductionSignal TroopProductionSignal { get; set; }
    [Inject] public NotificationTroopHealSignal TroopHealSignal { get; set; }
    [Inject] public StartupDataModel StartupData { get; set; }

    public void Initialize(List<Resp.Troop> troops)
    {
        m_troops.Clear();
        Records.ApplyBackwards(this, troops, troop =>
        {
            if (troop.marchId < 1) m_troops[UiEnumHelper.Convert(troop.troopId)] = troop;
        });
        ChangedSignal.Dispatch();
        Announce(wasHealing: false);
    }

    public void Update(Resp.Troop troop)
    {
        if (troop.marchId > 0) return;
        var type = UiEnumHelper.Convert(troop.troopId);
        // Storing the new record recycles the old one, so it is read first.
        var old = GetTroopByType(type);
        int trained = old != null && IsTraining(old) && !IsTraining(troop) && troop.amount > old.amount ? old.produce!.value : 0;
        bool wasHealing = old != null && IsHealing(old) && !(IsTraining(old) && IsTraining(troop));

        m_troops[type] = troop;
        ChangedSignal.Dispatch();
        if (trained > 0) ProductionFinishedSignal.Dispatch(type, trained);
        Announce(wasHealing);
    }

    /// <summary>False if no record of that kind was stored.</summary>
    public bool Remove(Resp.Troop troop)
    {
        if (troop.marchId > 0) return true;
        if (!m_troops.Remove(UiEnumHelper.Convert(troop.troopId))) return false;
        Announce(wasHealing: false);
        ChangedSignal.Dispatch();
        RecycleResponseObject(troop);
        return true;
    }

    public Resp.Troop? GetTroopByType(UiTroopId id) => m_troops.GetValueOrNull(id);
    public Dictionary<UiTroopId, Resp.Troop>.KeyCollection GetTroopTypes() => m_troops.Keys;
    public Dictionary<UiTroopId, Resp.Troop>.ValueCollection GetTroops() => m_troops.Values;
    public int GetActiveTaskCount() => m_troops.Values.Count(IsTraining);

    static bool IsTraining(Resp.Troop troop) => troop.produce is { doneAt: > 0 };
    static bool IsHealing(Resp.Troop troop) => troop.heal is { doneAt: > 0 };

    bool IsFortification(Resp.Troop troop) =>
        StartupData.GetTroopData(UiEnumHelper.Convert(troop.troopId)) is { } kind && TroopWork.IsFortification(kind);

    /// <summary>Updates the reminders, and reports a healing as finished once no kind of troop is in it any more. Fortifications have no reminder.</summary>
    void Announce(bool wasHealing)
    {
        long healedAt = m_troops.Values.LastOrDefault(IsHealing)?.heal!.doneAt ?? 0;
        TroopHealSignal.Dispatch(healedAt);
        if (wasHealing && healedAt == 0) HealFinishedSignal.Dispatch();
        var troops = m_troops.Values.Where(troop => !IsFortification(troop));
        if ((troops.LastOrDefault(IsTraining) ?? troops.LastOrDefault()) is { } troop) TroopProductionSignal.Dispatch(troop);
    }
}
