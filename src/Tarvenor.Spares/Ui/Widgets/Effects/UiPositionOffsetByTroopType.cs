namespace Tarvenor.Ui.Widgets.Effects;

/// <summary>Frames a portrait with an offset and a scale that depend on the troop shown.</summary>
public sealed class UiPositionOffsetByTroopType : UiPositionOffset
{
    [Authored] public Vector2 m_defaultOffset;
    /// <summary>Read once, at the first `SetTroopType`. Each troop may occur only once.</summary>
    [Authored] public PositionOffsetByTroopType[] m_offsets = [];
    Dictionary<UiTroopId, PositionOffsetByTroopType>? m_dict;

    public void SetTroopType(UiTroopId troop)
    {
        m_dict ??= m_offsets.ToDictionary(entry => entry.m_troopId);
        if (m_dict.TryGetValue(troop, out var found)) SetFraming(found.m_offset, new(found.m_scale, found.m_scale, 1));
        else SetFraming(m_defaultOffset, Vector3.One);
    }
}
