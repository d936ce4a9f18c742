namespace Tarvenor.Rules.Tables;

/// <summary>The definition of a guardian.</summary>
/// <param name="Name">The last part of its id, after the type, such as "CROCODILE".</param>
/// <param name="CityBoost">The modifier for the city that it guards.</param>
/// <param name="Battle">The modifiers for its army. Each evolution unlocks one more.</param>
public sealed record GuardianKind(
    Resp.GuardianType Type, string Name, Resp.GuardianRarity Rarity, Resp.GuardianElementalType Element,
    Shr.ModifierTarget CityBoost, Shr.ModifierTarget[] Battle)
{
    /// <summary>True if its material cannot be found on the map.</summary>
    public bool IsPremium { get; init; }

    public string TypeName => Type.ToString()["GuardianType_".Length..];
    public string Id => $"MONSTER_{TypeName}_{Name}";
    /// <summary>Guardians with the same skill share its id, name and icon.</summary>
    public static string SkillId(Shr.ModifierTarget target) => $"SKILL_{target.ToString()["ModifierTarget_".Length..]}";
    public Shr.ResourceName Material => Enum.Parse<Shr.ResourceName>($"ResourceName_MONSTERMATERIAL_{Id}");
}
