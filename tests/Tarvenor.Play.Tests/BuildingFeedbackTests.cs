/*
 * Sets the client's models directly and looks at what the buildings in the city then show, without
 * any action of the player. After each change the game must run on for a moment, because the
 * feedback parts follow the models over time. The first test covers the stock of a farm, the
 * second the signs of barracks, hospital and cage.
 */
using Tarvenor.CityScene.Feedback;
using Tarvenor.Frame.ServerTime;
using Tarvenor.Model.Buildings;
using Tarvenor.Model.CityResources;
using Tarvenor.Model.Guardians;
using Tarvenor.Model.Troops;
using Tarvenor.Vocabulary;

namespace Tarvenor.Play.Tests;

/// <summary>Tests how the models in the city show the state of their buildings.</summary>
public sealed class BuildingFeedbackTests : IDisposable
{
    readonly PlayRig _play = new();

    public BuildingFeedbackTests()
    {
        _play.PlayUntilCity();
        _play.Run(1);
    }

    public void Dispose() => _play.Dispose();

    long Now => _play.Get<ServerTimeModel>().CurrentTime;

    /// <summary>
    /// The cases are a quarter full, overfull and without any room. 1500 in a store for 1000 counts
    /// as full, and 0 of 0 as empty, yet the farm rests in both.
    /// </summary>
    [Theory]
    [InlineData(250, 1000, 0.25f, true)]
    [InlineData(1500, 1000, 1, false)]
    [InlineData(0, 0, 0, false)]
    public void Grain_rises_with_the_stock_and_the_farm_rests_when_no_more_goes_in(double amount, double room, float fill, bool works)
    {
        // The stock counts from the present time and grows by 0.01 per second, so the 1.5 seconds
        // below add far less than the tolerance of the comparison.
        _play.Get<CityResourcesModel>().SetValue(new()
        {
            resourceName = "ResourceName_FOOD",
            amount = amount,
            maxAmount = room,
            autoAddPerSecond = 0.01,
            lastModificationTimestamp = Now,
        });
        _play.Run(1.5);
        var grain = Shown<BuildingFeedbackFillstate>().Single(f => f.m_resource == UiResourceType.Food);
        // The grain lies lower the less there is: at a quarter its Y is -0.75 of the height, and 1
        // - 0.75 = 0.25.
        Assert.Equal(fill, 1 + grain.m_gameObject.Transform.LocalPosition.Y / grain.m_height, 0.01f);
        var workers = Shown<BuildingFeedbackProductiveGameObject>().Single(p => p.m_type == UiBuildingType.Farm);
        Assert.Equal((works, works), (workers.m_target.ActiveSelf, _play.Seen<BuildingFeedbackToggleAnimation>().m_animator.Enabled));
    }

    [Fact]
    public void Barracks_hospital_and_cage_show_who_is_in_them()
    {
        _play.Get<BuildingsModel>().Update(new()
        {
            buildingId = 900,
            slotId = 14,
            buildingType = Shr.BuildingType.BuildingType_HOSPITAL,
            level = 1,
            cityBuildingState = Shr.CityBuildingState.CityBuildingState_IDLE,
        });
        Assert.Equal((false, false, false), Signs());

        var troop = Enum.GetValues<Shr.TroopId>()[1];
        // One entry serves two signs: the healing amount is for the hospital, and the batch, which
        // is not done before the test ends, for the barracks.
        _play.Get<TroopDataModel>()
            .Initialize([new() { troopId = troop, healingAmount = 5, produce = new() { value = 5, startedAt = Now, doneAt = Now + 600 } }]);
        _play.Get<GuardiansModel>().Initialize([], [new() { id = 1, guardianId = "MONSTER_HEALER_TREE", owner = new() { id = 99 } }]);
        Assert.Equal((true, true, true), Signs());

        (bool Trains, bool Heals, bool Holds) Signs()
        {
            _play.Run(1);
            // Training counts only if all recruits are visible, and healing is read from the pulse
            // of the hospital's material.
            return (
                _play.Seen<BuildingFeedbackAnimationGroup>().m_animations.All(recruit => recruit.SceneObject.ActiveInHierarchy),
                _play.Seen<BuildingFeedbackHospitalInProduction>().m_material.GetFloat(Shader.Id("_PulseSpeed")) > 0,
                _play.Seen<BuildingFeedbackHasCapturedGuardian>().m_target.ActiveInHierarchy);
        }
    }

    /// <summary>
    /// Leaves out parts that are switched off, so that Single finds the one that the player sees.
    /// </summary>
    IEnumerable<T> Shown<T>() where T : Component => _play.Rig.FindAll<T>().Where(part => part.SceneObject.ActiveInHierarchy);
}
