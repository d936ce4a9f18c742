using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Model.Gear;

/// <summary>A piece of gear that the player owns.</summary>
public sealed class GuardianGear(long uniqueId, string definitionId, long guardianId, GuardianGearModifier[] modifiers, UiGuardianGearState state)
{
    public GuardianGear(Resp.GuardianGear gear) : this(
        gear.uniqueId, gear.gearId, gear.guardianId,
        [.. gear.modifiers.Select(each => new GuardianGearModifier(UiEnumHelper.Convert(each.target), each.values?.factor ?? 0, each.values?.summand ?? 0))],
        UiEnumHelper.Convert(gear.state))
    { }

    public long UniqueId { get; } = uniqueId;
    public string DefinitionId { get; } = definitionId;
    /// <summary>The unique id of the guardian that it is bound to, worn or not; 0 if it is unbound.</summary>
    public long GuardianId { get; } = guardianId;
    public GuardianGearModifier[] Modifiers { get; } = modifiers;
    public UiGuardianGearState State { get; } = state;

    public bool HasSameUniqueId(GuardianGear? other) => other?.UniqueId == UniqueId;
}
