/*
 * Gives each slot a type, level and state derived from its id, so the same settings always produce
 * the same city. It does nothing when `Context.Root` is set.
 */
using Tarvenor.CityScene.Buildings;

namespace Tarvenor.CityScene;

/// <summary>Fills the city with sample buildings if its scene is opened alone.</summary>
sealed class ExampleCity : Component
{
    static readonly UiBuildingType[] s_middle =
    [
        UiBuildingType.Treasury, UiBuildingType.Marketplace, UiBuildingType.Embassy,
        UiBuildingType.AllianceHall, UiBuildingType.Hospital, UiBuildingType.Library,
        UiBuildingType.Storehouse, UiBuildingType.Invalid, UiBuildingType.Barracks, UiBuildingType.Hospital, UiBuildingType.Barracks,
    ];
    static readonly UiBuildingType[] s_outer =
        [
            UiBuildingType.Farm, UiBuildingType.Residence, UiBuildingType.BrickMaker, UiBuildingType.Farm, UiBuildingType.Hospital,
            UiBuildingType.Residence, UiBuildingType.Farm, UiBuildingType.BrickMaker, UiBuildingType.Barracks,
        ];

    [Authored] public Building[] m_slots = [];
    [Authored] public bool m_burns, m_isNew;

    protected override void OnWake()
    {
        if (Context.Root != null) return;
        foreach (var slot in m_slots) Fill(slot);
    }

    void Fill(Building slot)
    {
        int id = slot.SlotId;
        // The order of the cases matters. In a new city the guard covers both ranges of the second
        // case, so beyond the inner slots only 25 and 26 get a building. Otherwise 13 to 23 index
        // `s_middle`, and `s_outer` repeats from 25 on: 34 gives 9 % 9 = 0, a farm again.
        slot.Type = id switch
        {
            < 12 => TypeOfInnerSlot(id),
            > 26 or < 25 when m_isNew => UiBuildingType.Invalid,
            < 24 => s_middle[id - 13],
            _ => s_outer[(id - 25) % s_outer.Length],
        };
        // Levels vary between 3 and 17: id 16 gives 3 + 112 % 15 = 10.
        slot.BuildingLevel = m_isNew ? 1 : id == 1 ? 16 : 3 + id * 7 % 15;
        slot.ConstructionSite = slot.ConstructionSiteIdle = !m_isNew && id is 16 or 28 or 41;
        if (m_burns) slot.BurningTimeLeft = float.MaxValue;
        slot.IsProductive = !m_burns;
        // Reads the type, which must therefore be assigned first.
        slot.IsIdling = slot.Type == UiBuildingType.Barracks;
        slot.IsBoosted = id is 13 or 27;
    }

    static UiBuildingType TypeOfInnerSlot(int id) => id switch
    {
        10 => UiBuildingType.Forge,
        11 => UiBuildingType.Cage,
        _ => (UiBuildingType)id,
    };
}
