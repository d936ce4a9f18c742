using Tarvenor.Core;

namespace Tarvenor.WorldMap.Data;

/// <summary>The content of a loot label that floats up from an entity. Category and type name the reward whose image is shown.</summary>
public readonly record struct WmEntityChangeData(
    WmEntityChangeType m_changeType, IntVector2 m_position, string m_customText = "", int m_amount = 0, string m_category = "", string m_type = "");
