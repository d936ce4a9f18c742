using Tarvenor.Rules;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Accounts;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.StaticData;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Server.Services.Guardians;

/// <summary>The guardians of all players, with their power and modifiers without gear.</summary>
sealed class GuardianBook(World world, StaticDataBook definitions) : IPowerSource, IModifierSource
{
    /// <summary>Returns null for an unknown id.</summary>
    public Resp.GuardianData? Kind(string guardianId) => definitions.Data.guardian.Find(kind => kind.guardianId == guardianId);
    public Resp.GuardianData KindOf(GuardianRow guardian) => Kind(guardian.Key)!;
    public static Shr.ResourceName Material(Resp.GuardianData kind) => Enum.Parse<Shr.ResourceName>($"ResourceName_{kind.materialId}");

    public IReadOnlyCollection<GuardianRow> Of(long player) => world.Table<GuardianRow>().Of(player);
    public GuardianRow? Get(long player, string guardianId) => world.Table<GuardianRow>().Get(player, guardianId);
    /// <summary>Returns null for an unknown id and for guardians of other players.</summary>
    public GuardianRow? Find(long player, long id) => Of(player).FirstOrDefault(guardian => guardian.Id == id);
    public IEnumerable<GuardianRow> CaptivesOf(long captor) => world.Table<GuardianRow>().All.Where(guardian => guardian.Captor == captor);

    public GuardianRow Add(long owner, Resp.GuardianData kind) => world.Table<GuardianRow>().Add(owner, kind.guardianId, new() { Id = world.NextId() });
    /// <summary>Stores the guardian of a bot, which was only created for a battle.</summary>
    public GuardianRow Add(GuardianRow guardian)
    {
        guardian.Id = world.NextId();
        return world.Table<GuardianRow>().Add(guardian.Owner, guardian.Key, guardian);
    }
    public GuardianRow Edit(GuardianRow guardian) => world.Table<GuardianRow>().Edit(guardian);

    /// <summary>Returns the city guardian, or null while its bonuses do not apply:
    /// on a march, in captivity, on its way home after a release, or after a sacrifice.</summary>
    public GuardianRow? GuardingCity(long player) =>
        Of(player).FirstOrDefault(guardian => guardian is { IsCityGuardian: true, MarchId: 0, State: GuardianState_SUMMONED or GuardianState_ESCAPED });

    public void AddExperience(GuardianRow guardian, long xp) =>
        (Edit(guardian).Level, guardian.Xp) = GuardianRules.AfterGain(KindOf(guardian), guardian.Level, guardian.Xp + xp);

    /// <summary>The skills that the guardian has learned, with their values at its level and evolution.</summary>
    public IEnumerable<(Resp.GuardianSkill Skill, Shr.ModifierValues Values)> Skills(GuardianRow guardian)
    {
        var kind = KindOf(guardian);
        var indices = new List<int>();
        GuardianRules.AddActiveSkills(kind, guardian.Evolution, indices, excludeCitySkills: false);
        foreach (var skill in indices.Select(index => kind.skills[index]))
            if (GuardianRules.SkillValues(skill, guardian.Level - 1, guardian.Evolution) is { } values) yield return (skill, values);
    }

    public long Power(long player) => Of(player).Sum(guardian => GuardianRules.Power(KindOf(guardian), guardian.Level, guardian.Evolution));

    /// <summary>Includes battle skills, which apply to the defence of the city. Marches must ignore this source.</summary>
    public IEnumerable<IModifierSource.Grant> Grants(long player)
    {
        if (GuardingCity(player) is not { } guardian) yield break;
        foreach (var (skill, values) in Skills(guardian))
            yield return new(Shr.ModifierSource.ModifierSource_CITY_GUARDIAN, skill.target, skill.id, values.factor, values.summand);
    }
}
