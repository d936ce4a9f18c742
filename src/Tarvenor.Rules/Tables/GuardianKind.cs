namespace Tarvenor.Rules.Tables;

/// One kind of guardian.
/// <param name="Name">The end of its id, after the type: "CROCODILE".</param>
/// <param name="CityBoost">What it gives to the city that it guards.</param>
/// <param name="Battle">What it gives to its army; one more with each evolution.</param>
public sealed record GuardianKind(
    Resp.GuardianType Type, string Name, Resp.GuardianRarity Rarity, Resp.GuardianElementalType Element,
    Shr.ModifierTarget CityBoost, Shr.ModifierTarget[] Battle)
{
    /// Its material is not found on the map.
    public bool IsPremium { get; init; }

    public string TypeName => Type.ToString()["GuardianType_".Length..];
    public string Id => $"MONSTER_{TypeName}_{Name}";
    /// Guardians with the same skill share its id, name and icon.
    public static string SkillId(Shr.ModifierTarget target) => $"SKILL_{target.ToString()["ModifierTarget_".Length..]}";
    public Shr.ResourceName Material => Enum.Parse<Shr.ResourceName>($"ResourceName_MONSTERMATERIAL_{Id}");
}
