/*
 * Pushes server messages about divine powers, alliances and ceremonies through a FeatureRig and
 * checks which signals the models send. The constructor loads the static definitions and an empty
 * set of powers before it attaches listeners that write to the rig's journal. The tests then push
 * or reload state and compare the whole journal, so a signal that is missing, repeated or out of
 * order fails them. xUnit creates a new instance for each case, so none sees the journal of
 * another.
 */
using Tarvenor.Frame.StartupData;
using Tarvenor.Model.Alliances;
using Tarvenor.Model.Ceremonies;
using Tarvenor.Model.DivinePowers;
using Tarvenor.Net;
using Tarvenor.Server.StaticData;
using Tarvenor.Ui.Data.Powers;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Response.CeremonyStatus;
using static Tarvenor.Proto.Shared.DivinePowerGroup;

namespace Tarvenor.Client.Tests.Model;

/// <summary>Tests how the models of research and ceremonies handle pushes.</summary>
public sealed class ResearchModelTests : IDisposable
{
    const string ATTACK = "DP_TROOP_ATTACK_1", HELP = "DP_ALLIANCE_HELP_1";

    readonly FeatureRig _rig = new(serverTime: 1000);

    public ResearchModelTests()
    {
        // The definitions must be in place first, because Load hands this model to the
        // DivinePowersModel.
        _rig.Get<StartupDataModel>().Initialize(StaticDataBuilder.Build(new(1)), "");
        Load();
        _rig.Get<DivinePowerResearchStartedSignal>().AddListener(id => _rig.Journal.Add($"started {id}"));
        _rig.Get<DivinePowerResearchFinishedSignal>().AddListener(id => _rig.Journal.Add($"finished {id}"));
        _rig.Get<DivinePowerResearchCanceledSignal>().AddListener(id => _rig.Journal.Add($"canceled {id}"));
    }

    public void Dispose() => _rig.Dispose();

    [Theory]
    [InlineData(4, 0, ServerActionType.SAVE, "finished")]
    [InlineData(3, 0, ServerActionType.SAVE, "canceled")]
    [InlineData(3, 1300, ServerActionType.DELETE, "canceled")]
    [InlineData(3, 1200, ServerActionType.SAVE, null)]
    public void The_end_of_a_research_is_told_apart_by_the_level(int level, long doneAt, ServerActionType action, string? told)
    {
        // The first push starts a research at level 3. The second decides: level 4 means finished,
        // level 3 without an end time means canceled, and a DELETE cancels although it still
        // carries 1300. A mere move of the end to 1200 tells nothing.
        _rig.Push<IDivinePowersService>(Power(3, doneAt: 1300));
        _rig.Push<IDivinePowersService>(Power(level, doneAt), action);
        Assert.Equal(told == null ? [$"started {ATTACK}"] : [$"started {ATTACK}", $"{told} {ATTACK}"], _rig.Journal);
    }

    [Fact]
    public void Research_that_ended_unseen_is_told_after_a_reload()
    {
        // No push reports the end here. It shows only in the difference between two loaded states:
        // level 0 with a running change, then level 1 without one.
        Load(Power(0, doneAt: 1300));
        Load(Power(1, doneAt: 0));
        Assert.Equal([$"started {ATTACK}", $"finished {ATTACK}"], _rig.Journal);
    }

    [Fact]
    public void Donation_options_hold_for_one_level_until_they_expire_or_the_alliance_is_left()
    {
        var powers = _rig.Get<IDivinePowersDataProvider>();
        _rig.Get<AllianceDivinePowerResearchStartedSignal>().AddListener((_, player) => _rig.Journal.Add($"by {player}"));
        _rig.Push<IAlliancesService>(new Resp.ActiveAllianceDivinePower
        {
            divinePower = new() { id = HELP, divinePowerGroup = DivinePowerGroup_ALLIANCE, levelChange = new() { doneAt = 2000 } },
            lastModifiedByPlayerId = 9,
        });
        // Options pushed for level 3 are found below under 2 and not under 3: the caller passes
        // the level before the one donated for.
        _rig.Push<IDivinePowersService>(new Resp.AllianceDivinePowerDonationOptions
        {
            divinePowerId = HELP,
            divinePowerLevel = 3,
            validUntil = 1002,
            availableOptions =
            [
                new() { optionIndex = 1, rewardFactor = 2, donationCosts = [new() { resourceName = Shr.ResourceName.ResourceName_GOLD, amount = 70 }] },
            ],
        });
        Assert.True(powers.GetDonationOption(HELP, 2, 1, out var resource, out int amount, out float factor));
        Assert.Equal((UiResourceType.Gold, 70, 2f), (resource, amount, factor));
        Assert.Equal(0, powers.GetDonationOptionCount(HELP, 3));
        // The end is exclusive: with validUntil at 1002, the options hold at 1001 but no longer at
        // 1002.
        Assert.True(_rig.Get<DivinePowersModel>().HasValidDonationOptions(HELP, 2, 1001));
        Assert.False(_rig.Get<DivinePowersModel>().HasValidDonationOptions(HELP, 2, 1002));

        // Drops the options and, because of notify, reports the research that was still running as
        // canceled.
        _rig.Get<DivinePowersModel>().ClearAllianceDivinePowers(notify: true);
        Assert.False(powers.GetDonationOption(HELP, 2, 1, out _, out _, out _));
        Assert.Equal([$"started {HELP}", "by 9", $"canceled {HELP}"], _rig.Journal);
    }

    [Fact]
    public void A_ceremony_is_announced_when_it_becomes_claimable_and_not_again_for_new_offers_or_its_claim()
    {
        _rig.Get<CeremonyFinishedSignal>().AddListener((id, name) => _rig.Journal.Add($"{id} {name}"));
        // Only the step of ceremony 1 from RUNNING to CLAIMABLE may write an entry. The claim
        // comes after an offer with another id, so it must stay silent even then.
        foreach (var (id, status) in new[]
        {
            (1, CeremonyStatus_RUNNING),
            (1, CeremonyStatus_CLAIMABLE),
            (2, CeremonyStatus_OPEN),
            (1, CeremonyStatus_CLAIMED),
        })
            _rig.Push<ICeremoniesService>(new Resp.Ceremony { id = id, name = "CEREMONY_DRUM_DANCE", status = status });
        Assert.Equal(["1 CEREMONY_DRUM_DANCE"], _rig.Journal);
    }

    void Load(params Resp.ActiveDivinePower[] powers) => _rig.Get<DivinePowersModel>().Initialize([.. powers], null, _rig.Get<StartupDataModel>(), null);

    /// <summary>
    /// A doneAt of 0 leaves levelChange null, which stands for a power without a running research.
    /// </summary>
    static Resp.ActiveDivinePower Power(int level, long doneAt) =>
        new() { id = ATTACK, divinePowerGroup = DivinePowerGroup_WARFARE, currentLevel = level, levelChange = doneAt == 0 ? null : new() { doneAt = doneAt } };
}
