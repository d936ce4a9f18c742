/*
 * Builds the static data that the server would send and looks up, for what it defines, a text, a
 * model, an icon or a sound on the client side. The checks do not fail by themselves but add a
 * description to a shared list, so one run reports all gaps together. Texts and models are checked
 * at once. Icons are first created and filled, then get some frames, and only then are they
 * examined.
 */
using Tarvenor.Client.Tests.Ui.Widgets;
using Tarvenor.Frame.Locales;
using Tarvenor.Frame.SceneSwitches;
using Tarvenor.Rules.Tables;
using Tarvenor.Server.StaticData;
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Services.Sounds;
using Tarvenor.Ui.Data.Events;
using Tarvenor.Ui.Framework.Kit;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Widgets.Pictures;
using Tarvenor.Vocabulary.Converters;
using static Tarvenor.Services.Assets.GameAssetDatabaseManager;

namespace Tarvenor.Client.Tests.Services.Assets;

/// <summary>Checks the consistency of the game's definitions, as clients receive them.</summary>
public sealed class DefinitionTests : IDisposable
{
    readonly WidgetRig _rig = new WidgetRig().WithPlayer();
    readonly Resp.StaticStartupData _data = StaticDataBuilder.Build(new(1));
    readonly List<string> _missing = [];
    /// <summary>
    /// Keyed by the name that the report uses, and filled by ShowIcons for the check after the
    /// steps.
    /// </summary>
    readonly Dictionary<string, UiIcon> _icons = [];

    /// <summary>
    /// The rig exists already, as fields are set before the constructor's body. The lookups in the
    /// tests need the loaded bundles.
    /// </summary>
    public DefinitionTests() => AssetBundleHelper.LoadAllNow();

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Everything_that_is_defined_has_its_words_pictures_models_and_sounds()
    {
        CheckTexts();
        CheckModels();
        ShowIcons();
        // The icons need frames to show their pictures, so they cannot be judged right after
        // ShowIcons.
        _rig.Rig.Step(5);
        _missing.AddRange(_icons.Where(icon => !HasPicture(icon.Value)).Select(icon => $"icon of {icon.Key}"));
        _missing.AddRange(Enum.GetValues<GameSound>().Where(sound => GameSounds.Clip(sound) == null).Select(sound => $"sound {sound}"));
        // The joined list serves as the failure message and names everything that is missing.
        Assert.True(_missing.Count == 0, string.Join(", ", _missing));
    }

    void CheckTexts()
    {
        foreach (var item in _data.itemData) Text($"base.itemnames.{item.itemId}");
        foreach (string reward in Goods()) Text($"base.itemnames.{reward}");
        // The key uses the enum name without its prefix: a value TroopId_X would need the text
        // "troops.names.X".
        foreach (var troop in _data.troopData) Text($"troops.names.{troop.id.ToString()["TroopId_".Length..]}");
        foreach (var gear in _data.guardianGearDefinitions) Text($"base.guardian_gear_names.{gear.groupId}");
        foreach (var power in Powers()) Text($"base.divine_powers.{power.id}");
        foreach (var (name, _) in CeremonyTable.All) Text($"base.ceremonies.{name}");
        foreach (var run in _data.scheduledEvents) Text($"base.scheduled_event_names.{run.eventId}");
        foreach (var stage in _data.scheduledEventStages) Text($"base.scheduled_event_stage.{stage.stageId}");
        // Here the id is the key itself, without a prefix.
        foreach (var location in _data.throneWarsLocations) Text(location.locationId);
        foreach (var guardian in _data.guardian)
        {
            // Name and description keys come from the same helpers that the interface can use, so
            // the test does not repeat their pattern.
            Text(UiTextTools.GetGuardianNameLocaKey(guardian.guardianId));
            Text(UiTextTools.GetGuardianDescriptionLocaKey(guardian.guardianId));
            Text($"base.monsters.{guardian.guardianId}");
            foreach (var skill in guardian.skills) Text($"enums.skills.{skill.id}");
            // A guardian needs three gift names, with the endings _1, _2 and _3.
            for (int size = 1; size <= 3; size++) Text($"base.giftnames.ALLIANCEGIFT_KILLREWARD_{guardian.guardianId}_{size}");
        }
        // The data carries the server's enum, which is converted to the interface's enum before
        // the key is formed.
        foreach (var modifier in _data.modifierData) Text(UiTextTools.GetModifierTargetNameLocaKey(UiEnumHelper.Convert(modifier.target)));
        foreach (var contest in _data.events) Text($"base.events.{WidgetRig.Get<IContinuousEventsDataProvider>().GetLocaKey(contest.id)}");
        // Only missions of type BUILD are looked up here, by a title that depends on their target.
        foreach (var mission in _data.missions.Where(mission => mission.type == Resp.MissionType.BUILD))
            Text($"base.affairs.build_misson_title_{mission.target}");
    }

    void CheckModels()
    {
        foreach (var type in _data.buildRules.Select(rule => UiEnumHelper.Convert(rule.buildingType)))
        {
            var building = GetBuilding(type)!;
            // A building has one model location per level, and each is tried.
            for (int i = 0; i < building.LevelCount; i++) Model($"{type}", building.GetLevel(i).PrefabLocation);
        }
        foreach (string id in _data.guardian.Select(guardian => guardian.guardianId))
        {
            for (int i = 0; i < GetGuardian(id)!.EvolutionLevelCount; i++) Model(id, GetGuardian(id)!.GetEvolutionLevelData(i).PrefabLocation);
            // The same id also names a monster with levels of its own. The word "wild" tells its
            // models from the guardian's in the report.
            for (int i = 0; i < GetMonster(id)!.LevelCount; i++) Model($"wild {id}", GetMonster(id)!.GetLevel(i).PrefabLocation);
        }
    }

    /// <summary>
    /// Each line makes an icon, files it under a name and fills it through the setter for its kind.
    /// Nothing is judged here, since the pictures are looked at after the steps.
    /// </summary>
    void ShowIcons()
    {
        foreach (var item in _data.itemData) Icon(item.itemId).SetItem(item.itemId);
        foreach (string resource in Goods()) Icon(resource).SetResource(resource);
        foreach (var rule in _data.buildRules) Icon($"{rule.buildingType}").Set(UiEnumHelper.Convert(rule.buildingType));
        foreach (var troop in _data.troopData) Icon($"{troop.id}").SetTroop(UiEnumHelper.Convert(troop.id));
        foreach (var power in Powers()) Icon(power.id).SetDivinePower(power.id);
        foreach (var guardian in _data.guardian) Icon(guardian.guardianId).SetGuardian(guardian.guardianId);
        // Guardians may share skills, and one icon per skill id is enough.
        foreach (var skill in _data.guardian.SelectMany(guardian => guardian.skills).DistinctBy(skill => skill.id)) Icon(skill.id).SetGuardianSkill(skill.id);
        foreach (var (name, _) in CeremonyTable.All) Icon(name).SetCeremony(name);
        foreach (var modifier in _data.modifierData) Icon($"{modifier.target}").SetModifier(UiEnumHelper.Convert(modifier.target));
    }

    /// <summary>
    /// Flattens five trees in three stages: the entries of a tree, the powers of an entry, then one
    /// sequence. Both the texts and the icons are checked from it.
    /// </summary>
    IEnumerable<Resp.DivinePower> Powers() =>
        new[] { _data.templeOfWarTree, _data.templeOfProtectionTree, _data.templeOfWealthTree, _data.allianceResearchTree, _data.allianceBuildingResearchTree }
            .SelectMany(tree => tree!.entries).SelectMany(entry => entry.divinePowerList);

    /// <summary>All resources except the two that count troops.</summary>
    IEnumerable<string> Goods() => _data.resourceDefinitions.Select(resource => resource.resourceName.ToString()["ResourceName_".Length..])
        .Where(name => !name.StartsWith("CURRENT_", StringComparison.Ordinal));

    /// <summary>
    /// Notes the key instead of asserting, so that the remaining checks still run.
    /// </summary>
    void Text(string key)
    {
        if (!LocalizationManager.KeyExists(key)) _missing.Add(key);
    }

    void Model(string name, AssetLocation location)
    {
        // Really loads the object from its bundle, so a location that is filled in but leads
        // nowhere counts as missing too.
        if (AssetLoader.Instance.LoadAssetSync<SceneObject>(location.AssetPath, location.AssetBundle) == null) _missing.Add($"model of {name}");
    }

    /// <summary>
    /// The icon starts with an invalid type and shows its subject only after the caller's setter. A
    /// name used twice keeps the later icon, so names should differ where both icons matter.
    /// </summary>
    UiIcon Icon(string name) => _icons[name] = _rig.Canvas.GameIcon(64, UiIcon.DataType.Invalid);

    /// <summary>
    /// An icon that found no picture may show the "nothing" sprite, so having a sprite is not
    /// enough: it must be a different one, on an active image.
    /// </summary>
    static bool HasPicture(UiIcon icon) => icon.m_image.IsActiveAndEnabled && icon.m_image.Sprite is { } sprite && sprite != Art.Icon("nothing");
}
