/*
 * Checks how march presets sent by the server are stored, how a preset's name is prepared for
 * sending, and how an army setup orders and sums its troops. Messages are pushed through the rig
 * to IMarchPresetService, and the results are read back from MarchPresetModel.
 */
using Tarvenor.Model.MarchPresets;
using Tarvenor.Model.MarchSetups;
using Tarvenor.Vocabulary;
using static Tarvenor.Proto.Shared.TroopId;

namespace Tarvenor.Client.Tests.Model;

public sealed class MarchPresetsTests : IDisposable
{
    readonly FeatureRig _rig = new();

    MarchPresetModel Model => _rig.Get<MarchPresetModel>();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void A_preset_without_name_guardian_and_troops_was_deleted()
    {
        // Index 2 comes twice and the first record wins. The name " " still marks preset 3 as set,
        // while the empty name pushed below clears preset 2.
        var list = new Shr.MarchPresetList { marchPreset = [Preset(2, "first"), Preset(2, "second"), Preset(3, " ")] };
        _rig.Push<IMarchPresetService>(list);
        Assert.Equal("first", Model.GetPreset(2)!.name);
        _rig.Push<IMarchPresetService>(Preset(2, ""));
        Assert.Equal((false, true), (Model.IsSet(2), Model.IsSet(3)));
        Assert.Null(Model.GetPresetArmySetup(2));
    }

    /// <summary>
    /// The limit is 6 characters: "Falke Neu" is cut to "Falke " and trimmed again. Blank or null
    /// becomes " ", because an empty name would read as deleted.
    /// </summary>
    [Theory]
    [InlineData("  Falke Neu", "Falke")]
    [InlineData("   ", " ")]
    [InlineData(null, " ")]
    [InlineData("Horse🐎", "Horse")]          // the emoji takes two characters, and there is only space for one
    public void Names_are_trimmed_and_cut(string? name, string sent) => Assert.Equal(sent, MarchPresetService.PrepareName(name, 6));

    [Fact]
    public void An_army_keeps_its_order_and_its_sum()
    {
        var army = new ArmySetupData(new Shr.MarchPreset
        {
            marchPresetTroop =
            [
                new() { troopId = TroopId_TROOP_T1_RANGED, amount = 5 }, new() { troopId = TroopId_UNDEAD_T1, amount = 7 },
                new() { troopId = TroopId_TROOP_T1_SIEGE },
            ],
        });
        // The order is not that of the message, and the siege entry with amount 0 is left out.
        Assert.Equal([UiTroopId.UNDEAD_T1, UiTroopId.TROOP_T1_RANGED], army.GetAllTroopTypes());
        army.SetTroopAmount(UiTroopId.TROOP_T1_RANGED, 2);
        // 7 undead plus the new 2 ranged give 9.
        Assert.Equal((9, 7), (army.GetTotalArmySize(), army.GetTotalUndeadAmount()));
        Assert.Equal(army, new ArmySetupData(army));
    }

    static Shr.MarchPreset Preset(int id, string name) => new() { presetIndex = id, name = name };
}
