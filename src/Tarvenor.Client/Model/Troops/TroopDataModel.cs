using Tarvenor.Core;
using Tarvenor.Frame;
using Tarvenor.Ui.Framework.Converters;

namespace Tarvenor.Model.Troops;

/// The troops and fortifications in the city, one record for each kind.
public sealed class TroopDataModel : TvModel
{
    readonly ProtobufDictionary<UiTroopId, Resp.Troop> m_troops;

    public TroopDataModel() => m_troops = new(this);

    [Inject] public TroopDataModelChangedSignal ChangedSignal { get; set; }

    /// Records of troops that are away with a march do not count.
    public void Initialize(List<Resp.Troop> troops)
    {
        m_troops.Clear();
        Records.ApplyBackwards(this, troops, troop =>
        {
            if (troop.marchId < 1) m_troops[UiEnumHelper.Convert(troop.troopId)] = troop;
        });
        ChangedSignal.Dispatch();
    }

    public Resp.Troop? GetTroop(UiTroopId id) => m_troops.GetValueOrNull(id);
}
