namespace Tarvenor.CityScene.Cameras;

/// <summary>A pointer on a scene image.</summary>
public readonly record struct PointerData(Vector2 m_position, Vector2 m_delta, TouchPhase m_phase, int m_pointerId, float m_deltaTime);
