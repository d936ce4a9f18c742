/*
 * Fills one reusable plate for cities, monsters, farming grounds, alliance buildings and the
 * throne. Each public Initialize first calls the private one, which sets the texts and clears what
 * another kind may have left behind. Only then does it set the style and switch on its own extras,
 * so that order must be kept.
 */
using Tarvenor.Ui.Data.Alliances;
using Tarvenor.Ui.Data.Cities;
using Tarvenor.Ui.Data.Maps;
using Tarvenor.Ui.Framework;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.WorldMap.Data;

namespace Tarvenor.WorldMap.Entities;

/// <summary>The name plate of an entity. Every initialiser sets all that the plate shows, because plates are reused for other kinds.</summary>
public sealed class WmUnitMarker : WmMarker
{
    /// <summary>Plates of odd columns are raised by this and those of even ones lowered, so that neighbours do not cover each other.</summary>
    const float COLUMN_STAGGER = 0.1f;

    [Authored] public WmPlate m_plate;
    [Authored] public Text m_subLabel;
    /// <summary>Points at an occupied farming ground.</summary>
    [Authored] public SceneObject m_arrow;
    [Authored] public WmAllianceBuildingMarker m_allianceBuildingMarker;

    /// <summary>
    /// Set on every initialisation, because a plate may have served a monster before and a city
    /// now.
    /// </summary>
    bool m_isBeast;

    /// <summary>A beast's figure tells its kind, too.</summary>
    internal override WmPlate? Shortening => m_isBeast ? m_plate : null;

    public void Initialize(ICityDataProvider cities, MapDataCity city, Vector3 position)
    {
        Initialize(city, position, UiTextTools.FormatPlayerName(city.AllianceTag, city.Name), city.PalaceLevel);
        m_plate.SetStyle(WmRelations.Of(cities, city));
    }

    public void Initialize(MapDataMonster monster, Vector3 position)
    {
        Initialize(monster, position, UiTextTools.GetGuardianName(monster.Type) ?? "", monster.Level);
        m_plate.SetStyle(Theme.MonsterPlate, Sign.Skull);
    }

    public void Initialize(IFarmingGroundDataProvider grounds, MapDataFarmingGround ground, Vector3 position)
    {
        Initialize(ground, position, UiTextTools.FormatPlayerName(ground.AllianceTag, ground.Occupier), ground.Level, WmRelations.NameOf(ground));
        m_plate.SetStyle(WmRelations.Of(grounds, ground));
        // Follows the private Initialize, which has just hidden the arrow.
        m_arrow.SetActive(ground.IsOccupied);
    }

    public void Initialize(IAllianceBuildingsDataProvider buildings, MapDataAllianceBuilding building, Vector3 position, int ownAllianceId)
    {
        // Yields only Ally or Hostile, so a building of the player's own alliance counts as Ally.
        // The same value decides the plate's style and what the building marker is told.
        var relation = WmRelations.OfAlliance(building.AllianceId, ownAllianceId);
        Initialize(building, position, UiTextTools.FormatPlayerName(building.AllianceTag, UiTextTools.GetAllianceBuildingName(building.Type)), building.Level);
        m_plate.SetStyle(relation);
        m_allianceBuildingMarker.SetData(buildings, relation == Relation.Ally, WmAllianceBuildingStateCalculator.GetStateInfo(building));
    }

    public void Initialize(MapDataThroneWarsLocation location, Vector3 position, int ownAllianceId)
    {
        var holder = location.OccupyingAllianceInfo;
        // A throne that nobody holds shows its own name in the neutral style; otherwise the plate
        // names the alliance, styled as ally or hostile. The crown stays in both cases.
        string caption = holder == null ? UiTextTools.Localize("base.thronewars.location_throne") : UiTextTools.FormatPlayerName(holder.tag, holder.name);
        Initialize(location, position, caption, level: null);
        m_plate.SetStyle(Theme.Of(holder == null ? Relation.Neutral : WmRelations.OfAlliance(holder.id, ownAllianceId)), Sign.Crown);
    }

    void Initialize(AbstractWmPositionable entity, Vector3 position, string caption, int? level, string subLabel = "")
    {
        // Column 4 is lowered by 0.1 and column 5 raised by 0.1. Comparing with 0 also works for
        // negative columns, since -3 % 2 is -1 and counts as odd.
        Initialize(position + new Vector3(0, entity.Position.x % 2 == 0 ? -COLUMN_STAGGER : COLUMN_STAGGER, 0));
        m_plate.SetTexts(caption, level);
        m_isBeast = entity is MapDataMonster;
        m_subLabel.Value = subLabel;
        // Switches the label's parent, so that whatever surrounds the text disappears with it when
        // there is no second line. The label must therefore have a parent.
        m_subLabel.Transform.Parent!.SceneObject.SetActive(subLabel.Length > 0);
        m_arrow.SetActive(false);
        // A plate that last served an alliance building loses that building's display here. For
        // another alliance building the reset is skipped, as SetData follows with new values.
        if (entity is not MapDataAllianceBuilding) m_allianceBuildingMarker.Reset();
    }
}
