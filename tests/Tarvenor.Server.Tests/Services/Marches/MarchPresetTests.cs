/*
 * Checks how march presets are stored, changed and refused, through requests and their replies. A
 * preset belongs to a numbered slot: 1 and 2 are open to a new player, and 101 needs active VIP
 * bonuses. The Preset helper builds a valid one by default, so that a refusal comes from the
 * argument that a test changes.
 */
namespace Tarvenor.Server.Tests.Services.Marches;

/// <summary>A new player has two preset slots. Names can have up to 12 characters.</summary>
public sealed class MarchPresetTests : MarchTest
{

    [Fact]
    public async Task Presets_are_stored_renamed_and_deleted()
    {
        Assert.True((await Player.Ask<Shr.MarchPresetList>("marchpreset/list")).empty);
        var set = await Player.Ask<Shr.MarchPreset>("marchpreset/set", Preset(2, "<b>Hunt"));
        // Angle brackets come back as similar quotation marks, so the name no longer holds a tag.
        Assert.Equal(("\u2039b\u203AHunt", CROCODILE, 20), (set.name, set.guardianId, set.marchPresetTroop.Single().amount));
        // Sends just the slot and the name; guardian and troops stay as they were. Two spaces
        // shrink to one.
        var renamed = await Player.Ask<Shr.MarchPreset>("marchpreset/rename", new Shr.MarchPreset { presetIndex = 2, name = "  " });
        Assert.Equal((" ", CROCODILE), (renamed.name, renamed.guardianId));

        await Restart();
        await Player.Enter();
        // Comparing the bytes covers the whole preset, including fields that the test doesn't
        // name.
        Assert.Equal(renamed.ToBytes(), Assert.Single((await Player.Ask<Shr.MarchPresetList>("marchpreset/list")).marchPreset).ToBytes());
        var deleted = await Player.Ask<Shr.MarchPreset>("marchpreset/delete", new Shr.MarchPresetRequest { presetIndex = 2 });
        Assert.Equal((2, "", 0), (deleted.presetIndex, deleted.name, deleted.marchPresetTroop.Count));
        Assert.True((await Player.Ask<Shr.MarchPresetList>("marchpreset/list")).empty);
    }

    [Fact]
    public async Task Bad_presets_are_refused()
    {
        // Slots count from 1, so 0 is refused like 3, and 101 is locked without VIP.
        foreach (int locked in new[] { -1, 0, 3, 100, 101 }) await Refused(LIMIT_REACHED, "marchpreset/set", Preset(locked));
        await Refused(BAD_TEXT, "marchpreset/set", Preset(1, "thirteen char"));
        await Refused(BAD_TEXT, "marchpreset/set", Preset(1, color: "red"));
        await Refused(UNKNOWN_ID, "marchpreset/set", Preset(1, guardian: "CAT"));
        await Refused(LIMIT_REACHED, "marchpreset/set", Preset(1, amount: -1));
        // Slot 1 is still empty after the refusals above, so there is nothing to rename or delete.
        await Refused(UNKNOWN_ID, "marchpreset/rename", Preset(1));
        await Refused(UNKNOWN_ID, "marchpreset/delete", new Shr.MarchPresetRequest { presetIndex = 1 });
    }

    /// <summary>The third VIP level provides an additional preset while the VIP bonuses are active.</summary>
    [Fact]
    public async Task A_vip_has_a_place_of_his_own()
    {
        await Refused(LIMIT_REACHED, "marchpreset/set", Preset(101));
        // Both items are used: one for the points that raise the level, one for the time in which
        // the bonuses are active.
        await Player.Ask("items/consume", Consume("ITEM_VIP_POINTS_500"));
        await Player.Ask("items/consume", Consume("ITEM_VIP_TIME_24"));
        Assert.Equal(101, (await Player.Ask<Shr.MarchPreset>("marchpreset/set", Preset(101))).presetIndex);
        await Refused(LIMIT_REACHED, "marchpreset/set", Preset(102));
    }

    static Shr.MarchPreset Preset(int index, string name = "Hunt", string color = "FF8800", string guardian = CROCODILE, int amount = 20) => new()
    {
        presetIndex = index,
        name = name,
        color = color,
        guardianId = guardian,
        marchPresetTroop = [new() { troopId = SPEARS, amount = amount }],
    };
}
