/*
 * Gives each kind of icon a setter that pairs it with the field holding its key. Most go through
 * Show, which compares kind and key with the stored ones, stores them and calls NotifyDirty, which
 * looks up the picture at once. While PreventIconChange is set, kind and key are still stored, but
 * the picture stays until ShowKind lifts the block.
 */
using Tarvenor.Model.AllianceBuildings;
using Tarvenor.Vocabulary.Converters;

namespace Tarvenor.Ui.Widgets.Pictures;

/// <summary>Sets what the icon shows. Setting the same thing again does nothing, so lists can do it at each refresh.</summary>
public sealed partial class UiIcon
{
    public void Set(UiResourceType resource) => Show(DataType.Resource, ref m_optionalResourceType, resource);
    public void Set(UiBuildingType building) => Show(DataType.BuildingType, ref m_optionalBuildingType, building);
    public void SetTroop(UiTroopId troop) => Show(DataType.TroopType, ref m_optionalTroopType, troop);
    public void SetFarmingGround(UiResourceType resource) => Show(DataType.FarmingGround, ref m_optionalResourceType, resource);
    public void Set(AllianceBuildingUiState state) => Show(DataType.AllianceBuildingUiState, ref m_optionalAllianceBuildingUiState, state);
    /// <summary>
    /// Shares m_modifierTarget with SetModifier, but its kind ignores m_modifierData.
    /// </summary>
    public void SetBoostIcon(UiModifierTarget target) => Show(DataType.SacrificeBoost, ref m_modifierTarget, target);
    public void SetBoostCategory(UiBoostCategory category) => Show(DataType.BoostCategory, ref m_boostCategory, category);
    /// <summary>
    /// The three league setters share one index and differ only in kind, so an icon shows one of
    /// them at a time.
    /// </summary>
    public void SetScheduledEventLeague(int index) => Show(DataType.ScheduledEventLeague, ref m_scheduledEventLeagueIndex, index);
    public void SetScheduledEventLeagueBackground(int index) => Show(DataType.ScheduledEventLeagueBackground, ref m_scheduledEventLeagueIndex, index);
    public void SetScheduledEventLeagueSelected(int index) => Show(DataType.ScheduledEventLeagueSelected, ref m_scheduledEventLeagueIndex, index);
    public void SetCraftingBookSlot(UiGuardianGearSlot slot) => Show(DataType.CraftingBookSlot, ref m_uiGuardianSlot, slot);

    public void SetItem(string id) => Set(DataType.Items, id);
    public void SetGift(string id) => Set(DataType.AllianceGifts, id);
    public void SetCeremony(string id) => Set(DataType.Ceremony, id);
    public void SetDivinePower(string id) => Set(DataType.DivinePower, id);
    public void SetGuardian(string id) => Set(DataType.GuardianType, id);
    public void SetGuardianSkill(string id) => Set(DataType.GuardianSkill, id);
    public void SetApostate(string id) => Set(DataType.Apostate, id);
    public void SetBoost(string id) => Set(DataType.Boost, id);
    /// <summary>
    /// Takes the guardian's key without the "MONSTERMATERIAL_" prefix, as MaterialOf returns it.
    /// </summary>
    public void SetMaterialByMonsterType(string monsterType) => Set(DataType.GuardianMaterial, monsterType);
    /// <summary>Shows the power that the building requires.</summary>
    public void SetAllianceBuilding(AllianceBuildingType type) =>
        SetDivinePower(Data.AllianceBuildingsDataProvider.GetBuildingData(type)?.RequiredDivinePowerId ?? "");
    /// <summary>
    /// Hides the whole object, not just the image. Setting another kind later activates it again.
    /// </summary>
    public void SetInvalid() => Set(DataType.Invalid, "");

    /// <summary>Refreshes even for the same target, because `m_modifierData` may have changed.</summary>
    public void SetModifier(UiModifierTarget target)
    {
        (m_dataType, m_modifierTarget) = (DataType.Modifier, target);
        // The refresh runs within this call and reads m_modifierData, so fill or clear that field
        // before calling SetModifier. A value left from an earlier modifier would count again.
        NotifyDirty();
    }

    /// <param name="item">The resource's name in items and rewards, such as "GOLD".</param>
    public void SetResource(string item)
    {
        var resource = UiEnumHelper.GetResourceTypeFromItem(item);
        // Materials are stored as GuardianMaterial with a guardian key, not as Resource, so
        // AnimateToInventory flies them as items.
        if (UiEnumHelper.IsMonsterMaterial(resource)) SetMaterialByMonsterType(MaterialOf(resource));
        else Set(resource);
    }

    /// <summary>Returns false for rewards that are neither items nor resources.</summary>
    public bool SetReward(string category, string type)
    {
        // The resource test comes first and wins if both would match. When the result is false
        // nothing has been set, and the icon keeps its former content.
        if (UiEnumHelper.IsResourceReward(category)) SetResource(type);
        else if (UiEnumHelper.IsItemReward(category)) SetItem(type);
        else return false;
        return true;
    }

    /// <summary>
    /// The id matters only for kinds that read m_itemId. For a kind with a key field of its own,
    /// such as HeroType, it is stored but does not choose the picture.
    /// </summary>
    public void Set(DataType type, string id, bool delayedUpdate = true) => Show(type, ref m_itemId, id);

    /// <summary>
    /// Stores both keys, and the kind decides which one counts: Storage reads the resource,
    /// BuildingType the building.
    /// </summary>
    public void Set(DataType type, UiResourceType resource, UiBuildingType building)
    {
        if ((type, resource, building) == (m_dataType, m_optionalResourceType, m_optionalBuildingType)) return;
        // All three fields must be stored before NotifyDirty, which reads them at once.
        m_dataType = type;
        m_optionalResourceType = resource;
        m_optionalBuildingType = building;
        NotifyDirty();
    }

    /// <summary>An icon without a sprite refreshes even if nothing changed, because the asset records may have been loaded since.</summary>
    void Show<T>(DataType type, ref T key, T value)
    {
        // A requested sprite counts as shown though the image is still disabled, so a list that
        // refreshes during loading does not start over.
        bool isShown = m_image.Enabled || !m_picture.IsNone;
        // The kind has to be compared too, because the ids share one field: SetItem("a") followed
        // by SetGift("a") must refresh.
        if (isShown && type == m_dataType && EqualityComparer<T>.Default.Equals(key, value)) return;
        (m_dataType, key) = (type, value);
        // Here key refers to the icon's own field, so the look-up already sees the new value.
        NotifyDirty();
    }
}
