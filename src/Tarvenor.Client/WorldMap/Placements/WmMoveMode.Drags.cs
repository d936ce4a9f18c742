using Tarvenor.Core;

namespace Tarvenor.WorldMap.Placements;

// A drag that begins on the building carries it along; every other one moves the map.
public sealed partial class WmMoveMode
{
    /// <summary>The pointer that carries the building. The camera scrolls while it rests near an edge of the screen.</summary>
    PointerEvent? m_carriedBy;

    static int Round(float value) => (int)Math.Round(value, MidpointRounding.ToEven);

    void OnDragStart(PointerEvent e)
    {
        if (!WmGroundPicker.Find(m_worldMap, e.PressPosition, out _, out var tile) || !WmBuildModeModel.IsGridPositionOccupied(tile)) return;
        m_doodads.Show(SectorManagerModel);
        WmBuildModeModel.SelectBuilding();
        m_carriedBy = e;
        MoveEntity();
        CameraSetToEdgeNavigationControlledSignal.Dispatch();
    }

    void WhileDrag(PointerEvent e) => MoveEntity();
    void OnCameraPositionChange() => MoveEntity();

    void OnDragEnd(PointerEvent e)
    {
        if (m_carriedBy != null) Drop();
    }

    void Drop()
    {
        m_carriedBy = null;
        PutDown(WmBuildModeModel.BuildingPosition);
        CameraSetToPlayerControlledSignal.Dispatch();
    }

    /// <summary>The parts follow the pointer smoothly, while the footprint goes from tile to tile. Off the map the building stays where it was.</summary>
    void MoveEntity()
    {
        if (m_carriedBy == null || !WmGroundPicker.Find(m_worldMap, m_carriedBy.Position, out var point, out _)) return;
        var corner = point - ToMiddle();
        var position = new IntVector2(Round(corner.X), Round(corner.Z));
        WmBuildModeModel.MoveBuilding(position, GetHeight(position));
        MoveParts(point);
    }
}
