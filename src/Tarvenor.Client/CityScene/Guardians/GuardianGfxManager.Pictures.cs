/*
 * Resolves ids to picture locations and loads those pictures into the caller's holder, while the
 * badges for type and rarity are fetched when the manager is created. The setters that take an id
 * or attribute look up a record, pick one location from it and pass it to SetIfKnown. That method
 * stops at a missing location and otherwise calls SetIcon, which callers with a known location can
 * use directly.
 */
using Tarvenor.Services.Assets;
using Tarvenor.Services.Assets.Properties;
using Tarvenor.Services.Assets.Records;
using Tarvenor.Ui.Framework.Kit;
using static Tarvenor.Vocabulary.UiGuardianElementalType;

namespace Tarvenor.CityScene.Guardians;

/// <summary>The pictures that screens show of guardians. Each setter reuses the caller's holder, and ignores an id without a picture.</summary>
public sealed partial class GuardianGfxManager
{
    readonly Sprite? m_commonLevelIcon = Art.Icon("guardiantype/badge_common"),
        m_epicLevelIcon = Art.Icon("guardiantype/badge_epic"),
        m_legendaryIcon = Art.Icon("guardiantype/badge_legendary");

    /// <summary>
    /// Elemental guardians have an icon for each of five elements, such as
    /// guardiantype/Elemental_Fire; the four other types have one each, such as
    /// guardiantype/Healer. The paths contain the names of the enum members, so renaming a member
    /// changes which icon is looked up.
    /// </summary>
    readonly TypeIcon[] m_typeIcons =
    [
        .. new[] { UiGuardianType.Assassin, UiGuardianType.Healer, UiGuardianType.Siege, UiGuardianType.Underworld }
            .Select(type => new TypeIcon(type, None, Art.Icon($"guardiantype/{type}"))),
        .. new[] { Earth, Fire, Ice, Thunder, Venom }
            .Select(element => new TypeIcon(UiGuardianType.Elemental, element, Art.Icon($"guardiantype/{UiGuardianType.Elemental}_{element}"))),
    ];

    /// <summary>
    /// The holder goes in and comes out: pass the one from the last call, or null at first, and
    /// keep what is returned for the next call.
    /// </summary>
    public static void SetIcon(ref AsyncSprite? holder, Image? image, AssetLocation location, Action<IAsync<Sprite>>? loaded = null)
    {
        holder = AsyncSprite.Initialize(holder, null, image, location, loaded);
        // Happens right after the request, without a check that the sprite has arrived.
        image?.SceneObject.SetActive(true);
    }

    public void SetGuardianIcon(ref AsyncSprite? holder, string guardianId, Image? image, Action<IAsync<Sprite>>? loaded = null) =>
        SetIfKnown(ref holder, RecordOf(guardianId)?.IconLocation, image, loaded);
    public void SetBackground(ref AsyncSprite? holder, string guardianId, Image? image, Action<IAsync<Sprite>>? loaded = null) =>
        SetIfKnown(ref holder, RecordOf(guardianId)?.BackgroundLocation, image, loaded);
    public void SetFace(ref AsyncSprite? holder, string guardianId, Image? image, Action<IAsync<Sprite>>? loaded = null) =>
        SetIfKnown(ref holder, RecordOf(guardianId)?.FaceLocation, image, loaded);
    public void SetGuardianMaterialIcon(ref AsyncSprite? holder, string guardianId, Image? image, Action<IAsync<Sprite>>? loaded = null) =>
        SetIfKnown(ref holder, RecordOf(guardianId)?.MaterialIconLocation, image, loaded);
    /// <summary>
    /// Chests are found by attribute in their own table, not through the record of a guardian.
    /// </summary>
    public void SetGuardianChestIcon(ref AsyncSprite? holder, string attribute, Image? image, Action<IAsync<Sprite>>? loaded = null) =>
        SetIfKnown(ref holder, GameAssetDatabaseManager.GetGuardianChest(attribute)?.IconLocation, image, loaded);

    /// <summary>Some skills borrow the icon of a divine power or another icon.</summary>
    public void SetGuardianSkillIcon(ref AsyncSprite? holder, string skillId, Image? image, Action<IAsync<Sprite>>? loaded = null)
    {
        if (GameAssetDatabaseManager.GetGuardianSkillAsset(skillId) is not { } skill) return;
        // The divine power is tested first, so it wins if both flags are set. When a borrowed icon
        // is not found, the location is null and nothing changes; the skill's own icon does not
        // step in.
        var location = skill.UsesDivinePowerIcon ? GameAssetDatabaseManager.GetDivinePower(skill.DivinePowerIconSource)?.IconLocation
            : skill.UsesGenericIcon ? GameAssetDatabaseManager.GetIcon(skill.GenericIconSource)?.IconLocation
            : skill.IconLocation;
        SetIfKnown(ref holder, location, image, loaded);
    }

    /// <summary>Without an icon for the type, the image keeps what it shows.</summary>
    public void SetGuardianTypeIcon(UiGuardianType type, UiGuardianElementalType element, Image image)
    {
        // The element counts for the elemental type alone: Healer with Fire still finds the Healer
        // icon, while Elemental with None finds nothing.
        var found = Array.Find(m_typeIcons, i => i.m_type == type && (type != UiGuardianType.Elemental || i.m_elementalType == element));
        if (found != null) image.Sprite = found.m_icon;
    }

    public Sprite? GetLevelSprite(UiGuardianRarity rarity) => rarity switch
    {
        UiGuardianRarity.Common => m_commonLevelIcon,
        UiGuardianRarity.Epic => m_epicLevelIcon,
        UiGuardianRarity.Legendary => m_legendaryIcon,
        _ => null,
    };

    /// <summary>
    /// Without a location the holder and image stay as they were and the callback is not called, so
    /// a caller must not depend on it to go on.
    /// </summary>
    static void SetIfKnown(ref AsyncSprite? holder, AssetLocation? location, Image? image, Action<IAsync<Sprite>>? loaded)
    {
        if (location is { } known) SetIcon(ref holder, image, known, loaded);
    }
}
