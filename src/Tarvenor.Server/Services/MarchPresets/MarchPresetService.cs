/*
 * Each request works on the player's rows in the preset table, keyed by slot number, and answers
 * with the stored state as a message. `Set` checks the slot, guardian, colour and troops before it
 * writes. Only `Set` asks `IsOpen`; renaming and deleting just need an existing preset. `Set` and
 * `Rename` share `NameOf`, so both store names under the same rules.
 */
using Tarvenor.Rules;
using Tarvenor.Server.Core.Services;
using Tarvenor.Server.Core.Storage;
using Tarvenor.Server.Core.Worlds;
using Tarvenor.Server.Services.Guardians;
using Tarvenor.Server.Services.Modifiers;
using Tarvenor.Server.Services.Troops;
using Tarvenor.Server.StaticData;

namespace Tarvenor.Server.Services.MarchPresets;

/// <summary>Stores the march presets of players. Research unlocks the slots 1 to 99, and VIP levels those from 101 on.</summary>
[GameService("marchpreset")]
sealed class MarchPresetService(World world, ModifierBook modifiers, TroopBook troops, GuardianBook guardians, StaticDataBook definitions)
{
    /// <summary>
    /// Nine characters leave room for a # and eight hexadecimal digits.
    /// </summary>
    const int VIP_PLACES = 100, LONGEST_COLOR = 9;
    /// <summary>Clients treat a preset without a name as deleted.</summary>
    const string NO_NAME = " ";

    Table<MarchPresetRow> Presets => world.Table<MarchPresetRow>();

    [Method("list")]
    Answer List(long player) => new Shr.MarchPresetList { marchPreset = [.. Presets.Of(player).Select(Message)], empty = Presets.Of(player).Count == 0 };

    [Method("set")]
    Answer Set(long player, Shr.MarchPreset request)
    {
        if (!IsOpen(player, request.presetIndex)) throw Refusal.LimitReached();
        if (request.guardianId != "" && guardians.Kind(request.guardianId) == null) throw Refusal.UnknownId();
        // An empty colour passes, because `All` is true for an empty sequence.
        if (request.color.Length > LONGEST_COLOR || !request.color.TrimStart('#').All(char.IsAsciiHexDigit)) throw Refusal.BadText();
        // A troop type listed twice must be refused here, because `ToDictionary` below throws on a
        // duplicate key.
        if (request.marchPresetTroop.DistinctBy(troop => troop.troopId).Count() < request.marchPresetTroop.Count) throw Refusal.LimitReached();
        if (request.marchPresetTroop.Exists(troop => troop.amount < 0)) throw Refusal.LimitReached();
        // The row is complete before `Add` runs, so a failure while looking up a name or troop
        // definition stores nothing.
        return Message(Presets.Add(player, request.presetIndex, new()
        {
            Index = request.presetIndex,
            Name = NameOf(request),
            Guardian = request.guardianId,
            Color = request.color,
            Troops = request.marchPresetTroop.ToDictionary(troop => troops.Definition(troop.troopId).id, troop => troop.amount),
        }));
    }

    [Method("rename")]
    Answer Rename(long player, Shr.MarchPreset request)
    {
        // Checked before `Edit`, so that a bad name is refused while the row is still untouched.
        string name = NameOf(request);
        var preset = Presets.Edit(player, request.presetIndex) ?? throw Refusal.UnknownId();
        preset.Name = name;
        return Message(preset);
    }

    /// <summary>Returns an empty preset, which clients treat as deleted.</summary>
    [Method("delete")]
    Answer Delete(long player, Shr.MarchPresetRequest request)
    {
        Presets.Remove(Presets.Get(player, request.presetIndex) ?? throw Refusal.UnknownId());
        return new Shr.MarchPreset { presetIndex = request.presetIndex };
    }

    /// <summary>
    /// With a base count of 3 and 2 extra slots from research, 1 to 5 are open; 2 extra from VIP
    /// open 101 and 102. Slot 100 belongs to neither range and is refused, as are 0 and negative
    /// numbers.
    /// </summary>
    bool IsOpen(long player, int index) => index < VIP_PLACES
        ? index >= 1 && index <= definitions.Data.marchPresetCount + Extra(player, Shr.ModifierSource.ModifierSource_DIVINE_POWER)
        : index > VIP_PLACES && index <= VIP_PLACES + Extra(player, Shr.ModifierSource.ModifierSource_VIP);

    /// <summary>
    /// Applies the modifiers of a single source to a base of 0, which leaves just the number of
    /// additional slots.
    /// </summary>
    long Extra(long player, Shr.ModifierSource from) =>
        modifiers.Sum(player, source => source == from, Shr.ModifierTarget.ModifierTarget_MARCH_PRESET).OfWhole(0);

    string NameOf(Shr.MarchPreset request)
    {
        // Cleaned and trimmed first, so that the length and the test for an empty name apply to
        // the text that is stored. `NO_NAME` is inserted after trimming, or its space would be
        // lost.
        string name = ForeignText.Clean(request.name).Trim();
        return name.Length <= definitions.Data.marchPresetNameMaxLength && !name.Any(char.IsControl) ? name == "" ? NO_NAME : name : throw Refusal.BadText();
    }

    static Shr.MarchPreset Message(MarchPresetRow preset) => new()
    {
        presetIndex = preset.Index,
        name = preset.Name,
        guardianId = preset.Guardian,
        color = preset.Color,
        marchPresetTroop = [.. preset.Troops.Select(troop => new Shr.MarchPresetTroop { troopId = troop.Key, amount = troop.Value })],
    };
}
