using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Converters;

namespace Tarvenor.Model.Troops;

/// The troops and fortifications in the city, one record for each kind. Records of troops that are away with a march do not count.
public sealed class TroopDataModel : TvModel
{
    readonly ProtobufDictionary<UiTroopId, Resp.Troop> m_troops;

    public TroopDataModel() => m_troops = new(this);

    [Inject] public TroopDataModelChangedSignal ChangedSignal { get; set; }

    public void Initialize(List<Resp.Troop> troops)
    {
        m_troops.Clear();
        Records.ApplyBackwards(this, troops, troop =>
        {
            if (troop.marchId < 1) m_troops[UiEnumHelper.Convert(troop.troopId)] = troop;
        });
        ChangedSignal.Dispatch();
    }

    public void Update(Resp.Troop troop)
    {
        if (troop.marchId > 0) return;
        m_troops[UiEnumHelper.Convert(troop.troopId)] = troop;
        ChangedSignal.Dispatch();
    }

    public void Remove(Resp.Troop troop)
    {
        if (troop.marchId < 1 && m_troops.Remove(UiEnumHelper.Convert(troop.troopId))) ChangedSignal.Dispatch();
    }

    public Resp.Troop? GetTroopByType(UiTroopId id) => m_troops.GetValueOrNull(id);
    public Dictionary<UiTroopId, Resp.Troop>.ValueCollection GetTroops() => m_troops.Values;
}
