/*
 * Exercises the guardian provider, and the city boosts that guardians give, against definitions
 * built by the server's own StaticDataBuilder. The constructor loads these definitions and makes
 * player 7 the reader. A test then puts guardians into GuardiansModel, mostly through Have, and
 * asks the provider what follows from them. Expected numbers come partly from the definitions
 * themselves, so that a changed level table does not break the test of experience.
 */
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Players;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data;
using Tarvenor.Ui.Data.Guardians;
using Tarvenor.Vocabulary;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Proto.Response.GuardianState;

namespace Tarvenor.Client.Tests.Ui.Data;

/// <summary>Uses the game server's definitions.</summary>
public sealed class GuardiansTests : IDisposable
{
    const string FELINE = "MONSTER_ASSASSIN_FELINE", TREE = "MONSTER_HEALER_TREE";

    readonly FeatureRig _rig = new(serverTime: 1000);
    /// <summary>
    /// The alliance tag of the enemy is what the questions about captives go by, while his id
    /// separates his guardians from those of player 7.
    /// </summary>
    readonly Shr.PlayerInfo _me = new() { id = 7 }, _enemy = new() { id = 8, alliance = new() { tag = "ABC" } };

    public GuardiansTests()
    {
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        _rig.Get<PlayerModel>().Initialize(_me, vipLevelUp: false);
    }

    IGuardianDataProvider Guardians => _rig.Get<IUiLogicData>().GuardianDataProvider;

    public void Dispose() => _rig.Dispose();

    /// <summary>Summoning costs 20 units of material, and each evolution costs twice as much as the previous one.</summary>
    [Theory]
    [InlineData(null, 19, false, false, 20)]
    [InlineData(null, 20, true, false, 20)]
    [InlineData(0, 39, false, false, 40)]
    [InlineData(0, 40, false, true, 40)]
    [InlineData(5, 999999, false, false, -1)]
    public void Material_summons_and_raises(int? evolution, int owned, bool canSummon, bool canEvolve, int needed)
    {
        // Null stands for a guardian who was never summoned: the model stays without one, and the
        // material counts towards summoning instead of evolution.
        if (evolution is { } reached)
            Have(new Resp.Guardian { id = 1, guardianId = FELINE, owner = _me, state = GuardianState_SUMMONED, evolutionLevel = reached, level = 1 });
        // The definitions name the material, so the test fills whatever resource this guardian
        // needs. With evolution 0 the price is 20 * 2 = 40, hence 39 is one too few and 40 just
        // enough.
        _rig.Get<CityResourcesModel>().SetValue(new() { resourceName = Guardians.GetRequiredMaterialType(FELINE), amount = owned, maxAmount = 1e9 });
        long guardian = Guardians.GetUniqueIdOwn(FELINE);
        // At evolution 5 there is nothing further to buy: the needed amount is -1, and even 999999
        // units allow neither step.
        Assert.Equal((canSummon, canEvolve, needed),
            (Guardians.CanSummon(FELINE, guardian), Guardians.CanEvolve(FELINE, guardian), Guardians.GetRequiredMaterial(guardian, FELINE)));
    }

    [Fact]
    public void Experience_gains_the_levels_that_the_server_gives()
    {
        // The feline starts with 5 experience points already earned, so the tests below measure
        // from the middle of a level. The tree already stands at its highest level.
        Have(new Resp.Guardian { id = 1, guardianId = FELINE, owner = _me, state = GuardianState_SUMMONED, level = 1, xp = 5 },
            new() { id = 2, guardianId = TREE, owner = _me, level = Guardians.GetMaxLevel(TREE) });
        // The first number is what guardian 1 still lacks for level 2, the second is the whole
        // step from level 2 to level 3.
        int missing = Guardians.GetRemainingXp(1), next = Guardians.GetRequiredXpForLevel(FELINE, 3);
        // One point short of the level gains nothing, and the whole amount comes back as the rest.
        Assert.Equal((0, missing - 1), (Gain(1, FELINE, missing - 1, out int rest), rest));
        Assert.Equal((1, 0), (Gain(1, FELINE, missing, out rest), rest));
        Assert.Equal((1, 1), (Gain(1, FELINE, missing + 1, out rest), rest));
        // Two levels are paid for in turn, first the missing points and then the full next step,
        // which leaves 1 point over.
        Assert.Equal((2, 1), (Gain(1, FELINE, missing + next + 1, out rest), rest));
        Assert.Equal(Guardians.GetMaxLevel(FELINE) - 1, Gain(1, FELINE, Guardians.MissingExperienceToMaxLevel(1, FELINE), out _));
        // At the highest level even 500 points gain nothing. The rest is not checked here.
        Assert.Equal(0, Gain(2, TREE, 500, out _));

        int Gain(long id, string kind, int xp, out int left) => Guardians.GetGainedLevelsForXpAmount(id, kind, xp, out left);
    }

    [Fact]
    public void Guardians_learn_a_skill_for_battles_with_each_evolution()
    {
        Have(new Resp.Guardian { id = 1, guardianId = FELINE, owner = _me, state = GuardianState_SUMMONED, level = 4 });
        // The 9 is there beforehand to show that GetActiveSkillIndices appends to the list of its
        // caller and does not clear it.
        List<int> active = [9], locked = [];
        Guardians.GetActiveSkillIndices(Guardians.GetGuardianValuesByUniqueId(1), active, excludeCitySkills: false);
        Guardians.GetLockedSkillIndices(1, FELINE, locked);
        // Without an evolution, skill 0, which boosts the city, and the first battle skill at
        // index 1 are active.
        Assert.Equal([9, 0, 1], active);
        // Battle skills have the indices from 1 to their count. One of them is active, so the
        // locked ones start at 2 and are one fewer than the count: 5 battle skills would leave 2,
        // 3, 4 and 5.
        Assert.Equal(Enumerable.Range(2, Guardians.GetBattleSkillCount(FELINE) - 1), locked);
        // The target is read from the definition of skill 1, so the lookup by target must lead
        // back to that same active skill. Its share at level 4 is 2 %.
        Guardians.GetSkillModifierTarget(FELINE, 1, out var target);
        Assert.True(Guardians.GetModifierValueOfActiveSkillByTargetType(Guardians.GetGuardianValuesByUniqueId(1), target, out _, out float share));
        Assert.Equal(0.02f, share, 1e-6);
    }

    [Fact]
    public void Captives_are_known_by_their_alliance()
    {
        // The two captures mirror each other: the enemy holds the feline of player 7, and the
        // enemy's feline is about to be sacrificed. Both are of one kind, so the kind alone cannot
        // tell them apart.
        Resp.Guardian own = new() { id = 1, guardianId = FELINE, owner = _me, capturedBy = _enemy, state = GuardianState_CAPTURED },
            theirs = new() { id = 2, guardianId = FELINE, owner = _enemy, state = GuardianState_TOBESACRIFICED, level = 3, evolutionLevel = 1 };
        _rig.Get<GuardiansModel>().Initialize([own], [theirs]);
        // One question compares the tag with the alliance of the guardian's owner, the other with
        // that of his captor. A foreign tag such as XYZ matches neither guardian.
        Assert.Equal((true, true, false),
            (Guardians.HasCapturedTheirGuardian("ABC"), Guardians.HasCapturedYourGuardian("ABC"), Guardians.HasCapturedYourGuardian("XYZ")));
        // An own guardian keeps his unique id 1 while he is captured, and the owner's id 8 leads
        // to the other feline.
        Assert.Equal((true, 6f, 1L, 2L, FELINE),
            (Guardians.CanSacrifice(), Guardians.GetSacrificeCost(2), Guardians.GetUniqueIdOwn(FELINE),
                Guardians.GetUniqueId(FELINE, 8), Guardians.GetGuardianByAvailability()));
    }

    /// <summary>
    /// A boost needs three things at once: the guardian is summoned, he is the city's guardian, and
    /// his march id is 0. Each of the last three cases takes away one of them.
    /// </summary>
    [Theory]
    [InlineData(GuardianState_SUMMONED, true, 0, true)]
    [InlineData(GuardianState_SUMMONED, false, 0, false)]
    [InlineData(GuardianState_SUMMONED, true, 5, false)]
    [InlineData(GuardianState_CAPTURED, true, 0, false)]
    public void The_guardian_of_the_city_boosts_it_while_he_is_there(Resp.GuardianState state, bool isCityGuardian, long march, bool boosts)
    {
        Have(new Resp.Guardian { id = 1, guardianId = FELINE, owner = _me, state = state, level = 1, isCityGuardian = isCityGuardian, marchId = march });
        var skills = _rig.Get<StartupDataModel>().GetStaticGuardianDataByName(FELINE)!.skills;
        // Skill 0 of this guardian is taken as his city boost, and the first skill without that
        // flag as one for battles. Both targets are converted, because the modifier provider works
        // with the interface's own enum.
        UiModifierTarget city = UiEnumHelper.Convert(skills[0].target), battle = UiEnumHelper.Convert(skills.First(skill => !skill.isCityBoost).target);
        var modifiers = _rig.Get<IUiLogicData>().ModifierDataProvider;

        // The battle skill does not count as a city boost even while the guardian is at home. The
        // broader question below does find it, under the same conditions.
        Assert.Equal((boosts, false), (modifiers.IsBoostedByGuardiansCityBoost(city), modifiers.IsBoostedByGuardiansCityBoost(battle)));
        Assert.Equal(boosts, modifiers.IsBoostByAnyCityGuardianSkill(battle));
    }

    /// <summary>
    /// The second list of Initialize is for the guardians of others, which these tests leave empty.
    /// </summary>
    void Have(params Resp.Guardian[] guardians) => _rig.Get<GuardiansModel>().Initialize([.. guardians], []);
}
