/*
 * Writes one fact about the selected map entity into a text. OnWake chooses the events from the
 * authored fact, and UpdateContent does the work on each update. Two facts have methods of their
 * own because they also show or hide objects; the others go through GetText, where null means that
 * the text is not touched. The static providers answer for the current selection, so the widget
 * keeps no copy of the entity's data.
 */
using Tarvenor.Model.Marches;
using Tarvenor.Rules;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Data.Marches;
using Tarvenor.WorldMap.Data;
using static Tarvenor.Ui.Framework.Wording.UiTextTools;

namespace Tarvenor.Ui.Widgets.Values;

/// <summary>Shows one fact about the entity that is selected on the world map.</summary>
public sealed partial class UiWorldMapValue : UiTextValue
{
    /// <summary>
    /// Used by ShowAvailableAmount to ask for the data of a farming ground that is not loaded yet.
    /// </summary>
    [Inject] public MarchLoadRequests LoadRequests { get; set; }

    [Authored] public DataType m_dataType;

    /// <summary>Replaces the text while a farming ground's amount is unknown.</summary>
    [Authored] public SceneObject? m_optionalLoadingIndicator;

    static IFarmingGroundDataProvider Grounds => Data.FarmingGroundDataProvider;
    static IMonsterDataProvider Monsters => Data.MonsterDataProvider;
    static IWmMarchDataProvider Marches => Data.WmMarchDataProvider;
    static ICityDataProvider Cities => Data.CityDataProvider;

    public override void UpdateContent(UiLogicEventType updateType)
    {
        base.UpdateContent(updateType);
        // With nothing selected, the method leaves before it asks a provider for a fact, so it
        // writes no text of its own.
        if (Data.WmSelectionDataProvider.GetSelectedEntityType() == WmEntityType.None) return;
        // These two facts change visibility as well as text. GetText has no arm for them and would
        // give null.
        if (m_dataType == DataType.FarmingGroundAvailableAmount) ShowAvailableAmount();
        else if (m_dataType == DataType.ShrineRequiredGuardianType) ShowRequiredGuardian();
        else if (GetText() is { } text) SetText(text);
    }

    protected override void OnWake()
    {
        // The mask follows m_dataType as it stands at this moment. Setting the field later changes
        // what UpdateContent shows, but not the events chosen here.
        UpdateEventType(MaskOf(m_dataType));
        base.OnWake();
        if (m_dataType == DataType.Invalid) SceneObject.SetActive(false);
    }

    /// <summary>Null leaves the text as it is.</summary>
    string? GetText() => m_dataType switch
    {
        DataType.FarmingGroundType => GetFarmingGroundTypeName(Grounds.GetFarmingGroundResourceType(), Grounds.GetRequiredGuardianNameAndEvolution(out _)),
        DataType.FarmingGroundOwner =>
            Grounds.IsNotOccupied() ? Localize("base.map.FARMING_GROUND_NOT_OCCUPIED") : ForeignText.Clean(Grounds.GetOccupantName()),
        DataType.FarmingGroundInformation => GetHintKey() is { } key ? AddHintPrefix(Localize(key)) : null,
        DataType.FarmingGroundLevel => GetGroundLevel(),
        DataType.FarmingGroundOwnerPalaceLevel => FormatResourceValue(Grounds.GetOccupantLevel()),
        DataType.FarmingGroundOwnerAlliance => Tag(Grounds.GetOccupantAllianceTag()),
        DataType.MonsterType => GetMonsterName(Monsters.GetMonsterType()),
        DataType.MonsterEvolutionLevel => FormatResourceValue(Monsters.GetTier()),
        DataType.MonsterLevel => FormatResourceValue(Monsters.GetLevel()),
        DataType.MonsterRemainingLife => FormatPercentMonsterHp(100 * Monsters.GetRemainingLifePercentage()),
        DataType.MonsterRemainingDuration => FormatRemainingTime(Monsters.GetRemainingDuration(), twoParts: true),
        DataType.MonsterRequiredPower => FormatValueWithDigitGrouping(Monsters.GetRecommendedMarchPowerForMonster(Monsters.GetLevel()), asIncrement: false),
        DataType.MarchPlayerName => ForeignText.Clean(Marches.GetOwnerNameForSelectedMarch()),
        DataType.MarchPlayerAllianceName => Tag(Marches.GetAllianceNameForSelectedMarch()),
        DataType.MarchRemainingDuration => FormatRemainingTime(Marches.GetRemainingMarchDurationForSelectedMarch(), twoParts: true),
        DataType.MarchTargetX => $"{Marches.GetTargetOfSelectedMarch().x}",
        DataType.MarchTargetY => $"{Marches.GetTargetOfSelectedMarch().y}",
        DataType.MarchTargetPlayerName => ForeignText.Clean(GetMarchTargetName()),
        DataType.MarchTargetPlayerAlliance => Tag(
            OrNull(Marches.GetMarchTargetPlayerAllianceForSelectedMarch())
                ?? Data.ExtendedMarchDataProvider.GetTargetAllianceTag(SelectionModel.SelectedMarch)),
        DataType.MarchPlayerLevel => FormatResourceValue(Marches.GetMarchOwnerPalaceLevel(null)),
        DataType.MarchPlayerAllianceTag => Tag(Marches.GetAllianceTagForSelectedMarch()),
        DataType.CityLevel => FormatResourceValue(Cities.GetLevel()),
        DataType.CityOwner => ForeignText.Clean(Cities.GetOccupantName()),
        DataType.CityOwnerAlliance => Tag(Cities.GetAllianceTag()),
        DataType.CityPower => FormatValueWithDigitGrouping(Cities.CityPlayerPower, asIncrement: false),
        DataType.DungeonLevel => FormatResourceValue(Data.DungeonDataProvider.GetLevel()),
        _ => null,
    };

    /// <summary>
    /// Runs on farming ground changes and on the one-second update, as MaskOf sets both for this
    /// fact. While the ground is not loaded, each run calls RequestOccupier again, and the run
    /// after the data arrives shows the amount.
    /// </summary>
    void ShowAvailableAmount()
    {
        bool isLoaded = Grounds.GetLoadInformationIfLoaded(Grounds.GetSelectedFarmingGround(), out _, out _, out long available);
        if (!isLoaded) LoadRequests.RequestOccupier(Grounds.GetId());
        // The text is written even while the amount is not loaded. Where an indicator is authored,
        // the alpha below hides it until then.
        SetText(FormatResourceValue(available));
        // Past this point text and indicator take turns: loaded gives alpha 1 and no indicator,
        // not loaded gives alpha 0 and the indicator. Without an indicator the alpha is not
        // touched.
        if (m_optionalLoadingIndicator == null) return;
        m_text?.Renderer.Alpha = isLoaded ? 1 : 0;   // keeps its place in the layout
        m_optionalLoadingIndicator.SetActive(!isLoaded);
    }

    /// <summary>
    /// Tells which guardian a shrine asks for, but only while the shrine is free or held by an
    /// enemy. In other cases, such as a shrine held by an ally, the text's object is switched off.
    /// It is switched on again by the same line once the shrine opens.
    /// </summary>
    void ShowRequiredGuardian()
    {
        // A ground that yields anything but Worship leaves both the text and its visibility as
        // they were.
        if (m_text == null || Grounds.GetFarmingGroundResourceType() != UiResourceType.Worship) return;
        bool isOpen = Grounds.IsOccupiedByEnemy() || Grounds.IsNotOccupied();
        m_text.SceneObject.SetActive(isOpen);
        if (!isOpen) return;
        string? guardian = GetGuardianName(Grounds.GetRequiredGuardianNameAndEvolution(out int evolution));
        // The text is set on m_text directly, past SetText. The provider's evolution is raised by
        // one for display, so 0 reads as 1 and 2 reads as 3.
        m_text.Value = Fill(Grounds.IsNotOccupied() ? "base.map.SHRINE_NOT_OCCUPIED_NEW" : "base.map.SHRINE_OCCUPIED_BY_ENEMY_NEW", guardian, evolution + 1);
    }

    /// <summary>
    /// A selected farming ground wins. Without one, the level of a dead monster is shown, provided
    /// that the monster has a type. A living monster gives null, and UpdateContent then keeps the
    /// old text.
    /// </summary>
    static string? GetGroundLevel() =>
        Grounds.GetSelectedFarmingGround() != null ? FormatResourceValue(Grounds.GetLevel())
        : Monsters.GetMonsterType() != "" && Monsters.IsDead() ? FormatResourceValue(Monsters.GetLevel())
        : null;

    /// <summary>
    /// The order of the tests decides the hint: a spawning shrine is named as such whoever holds
    /// it. The player's own ground has no hint, so GetText gives null and the text stays. What
    /// passes all the tests counts as not occupied, and only there does Worship get a different
    /// hint from other resources.
    /// </summary>
    static string? GetHintKey()
    {
        if (Grounds.IsSpawningShrine()) return "base.monsters.monstershrinespawning";
        if (Grounds.IsOccupiedBySelf()) return null;
        if (Grounds.IsOccupiedByEnemy()) return "base.map.FARMING_GROUND_TIP_OCCUPIED_OTHER";
        if (Grounds.IsOccupiedByAlly()) return "base.map.FARMING_GROUND_TIP_OCCUPIED_ALLY";
        return Grounds.GetFarmingGroundResourceType() == UiResourceType.Worship ? "base.map.SHRINE_FARM" : "base.map.FARMING_GROUND_TIP_NOT_OCCUPIED";
    }

    /// <summary>
    /// Takes the first source that has a name: the target city's player, the word for a dungeon if
    /// the march is a rally attack, then the target player and the target monster of the extended
    /// provider, and last the text for an unknown player. A rally attack without a city name
    /// therefore stops at the dungeon and does not reach the extended provider.
    /// </summary>
    static string GetMarchTargetName() =>
        OrNull(Marches.GetPlayerNameOfTargetCityForSelectedMarch())
        ?? (Marches.GetTypeOfSelectedMarch() == WmMarchType.RallyAttack ? Localize("base.dungeons.dungeon") : null)
        ?? OrNull(Data.ExtendedMarchDataProvider.GetTargetPlayerName(SelectionModel.SelectedMarch))
        ?? OrNull(Data.ExtendedMarchDataProvider.GetTargetMonsterName(SelectionModel.SelectedMarch))
        ?? Localize("base.marchinfo.unknown_player");

    /// <summary>
    /// The separator belongs to the tag, so that a name can follow directly. Without a tag the
    /// separator is left out too, and no lone bar remains.
    /// </summary>
    static string Tag(string? tag) => string.IsNullOrEmpty(tag) ? "" : $"{ForeignText.Clean(tag)} | ";
    /// <summary>
    /// The ?? operator passes over null only, so an empty answer must become null before the next
    /// source is tried. A null that comes in goes out as null.
    /// </summary>
    static string? OrNull(string text) => text != "" ? text : null;
}
