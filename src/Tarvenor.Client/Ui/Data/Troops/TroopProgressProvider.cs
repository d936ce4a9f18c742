/*
 * Reports on training from the `produce` entry of each troop, measured against the server's clock.
 * `Running` accepts an entry only with an end time above 0, and the other queries build on it. An
 * entry past its end still has a progress and an amount, but `IsProducing` and the searches for a
 * produced kind require time to be left.
 */
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Troops;
using Tarvenor.Rules;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Troops;

/// <summary>Reads what the server says about troops in training.</summary>
public sealed class TroopProgressProvider : ITroopProgressProvider
{
    [Inject] public TroopDataModel TroopData { get; set; }
    [Inject] public ServerTimeModel ServerTime { get; set; }
    [Inject] public ITroopDataProvider TroopDataProvider { get; set; }

    /// <summary>
    /// With 50 of 200 seconds left, this gives 1 - 0.25 = 0.75; past the end it stays at 1.
    /// </summary>
    public float GetProgress(UiTroopId troopType) =>
        Running(troopType) is { } training ? 1 - Share.Of(GetRemainingSeconds(troopType), training.doneAt - training.startedAt) : -1;

    public float GetRemainingSeconds(UiTroopId troopType) =>
        Running(troopType) is { } training ? (float)Math.Max(0, training.doneAt - ServerTime.CurrentTimeDouble) : -1;
    /// <summary>
    /// False both for -1, no training, and for 0, a training past its end.
    /// </summary>
    public bool IsProducing(UiTroopId troopType) => GetRemainingSeconds(troopType) > 0;
    public int GetProducedAmount(UiTroopId troopType) => (int)(Running(troopType)?.value ?? 0);
    public long GetFinishedTime(UiTroopId troopType) => Running(troopType)?.doneAt ?? 0;
    public UiTroopId GetProducedTroopType() => Produced(fortification: false);
    public UiTroopId GetProducedFortificationType() => Produced(fortification: true);

    Resp.DelayedValueChange? Running(UiTroopId type) => TroopData.GetTroopByType(type)?.produce is { doneAt: > 0 } training ? training : null;

    UiTroopId Produced(bool fortification)
    {
        // The first match in the model's order wins. `is var type` always matches and only names
        // the id.
        foreach (var troop in TroopData.GetTroops())
            if (UiEnumHelper.Convert(troop.troopId) is var type && IsProducing(type) && TroopDataProvider.IsFortification(type) == fortification) return type;
        return UiTroopId.INVALID;
    }
}
