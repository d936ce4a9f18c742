/*
 * Computes each total by asking for the march's troops again on every call, and stores no result;
 * an empty list gives 0.
 */
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Data.Gear;

/// <summary>The totals of a march that is on its way.</summary>
public sealed class GuardianSkillMarchValueProvider(long marchId, IUiLogicData data) : IGuardianSkillValueProvider
{
    List<Resp.Troop> Troops => data.AffairMarchDataProvider.GetTroops(marchId);

    /// <summary>
    /// Weighs each troop's domination by its amount: 10 units of 2.5 add 25.
    /// </summary>
    public float GetTotalTroopDominance() => Troops.Sum(troop => data.TroopDataProvider.GetDomination(UiEnumHelper.Convert(troop.troopId)) * troop.amount);
    public int GetTotalUndeadAmount() => Troops.Where(troop => UiEnumHelper.IsUndead(UiEnumHelper.Convert(troop.troopId))).Sum(troop => troop.amount);
    /// <summary>
    /// `Sum` over ints throws on overflow instead of wrapping around.
    /// </summary>
    public int GetCurrentMarchSize() => Troops.Sum(troop => troop.amount);
}
