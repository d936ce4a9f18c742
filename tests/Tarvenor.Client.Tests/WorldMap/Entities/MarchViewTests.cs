/*
 * Puts one march into the data model of a map rig and counts the troops, pins and ribbon meshes
 * that the scene then shows. Add writes the march and steps the rig. The three counting properties
 * search the scene afresh at each read, so they have to be read after Add. Each test case runs in
 * its own instance of the class and so has its own rig, which Dispose releases.
 */
using Tarvenor.Core;
using Tarvenor.WorldMap.Data;
using Tarvenor.WorldMap.Entities;
using static Tarvenor.Proto.Shared.MarchType;

namespace Tarvenor.Client.Tests.WorldMap.Entities;

/// <summary>Tests the display of marches on the map.</summary>
public sealed class MarchViewTests : IDisposable
{
    const long MARCH = 77;
    const int SELF = 7, STRANGER = 9;

    readonly MapEntityRig _map = new();

    List<WmTroop> Troops => _map.Shown<WmTroop>();
    List<WmMarchSign> Pins => [.. _map.Shown<WmMarchSign>().Where(pin => pin.IsShown)];
    /// <summary>
    /// Ribbons are told from other renderers by the name of their mesh. A renderer without a filter
    /// or a mesh yields null here and drops out.
    /// </summary>
    List<MeshRenderer> Ribbons => [.. _map.Shown<MeshRenderer>().Where(r => r.Get<MeshFilter>()?.SharedMesh?.Name == "Ribbon")];

    public void Dispose() => _map.Dispose();

    [Theory]
    [InlineData(MarchType_MONSTERATTACK, SELF, 0, 6, 0, 1)]
    [InlineData(MarchType_ESPIONAGE, STRANGER, 0, 1, 0, 1)]             // a raven
    [InlineData(MarchType_TRADE, STRANGER, 0, 1, 0, 1)]                 // a merchant
    [InlineData(MarchType_PLUNDER, STRANGER, 0, 0, 1, 1)]
    [InlineData(MarchType_PLUNDER, STRANGER, 2, 6, 0, 1)]
    [InlineData(MarchType_RETURNING_GUARDIAN, STRANGER, 2, 0, 1, 1)]    // the kind of guardian is unknown
    [InlineData(MarchType_OCCUPIER, SELF, 2, 0, 0, 0)]
    public void Figures_or_a_pin_travel_along_the_ribbon(Shr.MarchType type, int owner, int quality, int troops, int pins, int ribbons)
    {
        // The level is set before the march is added, because the figures depend on it: a
        // stranger's plunder is a pin at 0 and six troops at 2.
        Quality.Level = quality;
        Add(type, owner, new(-3, -1), new(3, -1));
        Assert.Equal((troops, pins, ribbons), (Troops.Count, Pins.Count, Ribbons.Count));

        _map.Get<WmMarchDataModel>().ClearAll(WmEntityObservers.All);
        _map.Rig.Step(20);
        Assert.Empty(Troops);
        Assert.Empty(Pins);
        Assert.Empty(Ribbons);
    }

    [Fact]
    public void An_army_that_waits_for_its_rally_has_only_a_ribbon()
    {
        Add(MarchType_RALLY_ATTACK, SELF, new(-3, -1), new(3, -1), seconds: null);
        Assert.Single(Ribbons);
        Assert.Empty(Troops);
        Assert.Empty(Pins);
    }

    [Fact]
    public void A_way_over_the_border_of_a_sector_has_no_gap_and_waits_for_unloaded_sectors()
    {
        const int border = 384;
        // Add counts from Home, so Home.x is subtracted to get absolute columns: the way runs from
        // 380 to 388, four tiles on each side of the border.
        Add(MarchType_FARM, SELF, new(border - 4 - MapEntityRig.Home.x, 0), new(border + 4 - MapEntityRig.Home.x, 0));
        _map.LookAt(new(border, MapEntityRig.Home.y));
        var bounds = Ribbons.Select(ribbon => ribbon.Bounds).OrderBy(box => box.Min.X).ToArray();
        Assert.Equal(2, bounds.Length);
        // The boxes are sorted by their left side, so the right end of the first piece must meet
        // the left end of the second.
        Assert.Equal(bounds[0].Max.X, bounds[1].Min.X, 0.001f);
        Assert.Equal(bounds[0].Max.Y, bounds[1].Min.Y, 0.001f);
    }

    /// <summary>Tiles are relative to the sample player's city.</summary>
    /// <param name="seconds">The travel time, half of which has passed. Null for an army that is still waiting.</param>
    void Add(Shr.MarchType type, int owner, IntVector2 from, IntVector2 to, int? seconds = 40)
    {
        // The march started 20 seconds ago. With the default of 40 it arrives at now - 20 + 40 =
        // now + 20, so it is halfway; another travel time would put it elsewhere.
        _map.Get<WmMarchDataModel>().AddElementIfNotExistsUpdateOtherwise(new()
        {
            id = MARCH,
            player = new() { id = owner },
            marchType = type,
            startAt = _map.Now - 20,
            arrivalAt = seconds is { } time ? _map.Now - 20 + time : MapDataMarch.NO_ARRIVAL,
            origin = MapEntityRig.At(MapEntityRig.Home + from),
            target = MapEntityRig.At(MapEntityRig.Home + to),
        });
        _map.Rig.Step(20);
    }
}
