namespace Tarvenor.CityScene.Buildings;

/// <summary>The camera's pose and field of view in a close-up.</summary>
public struct BuildingCameraTransform
{
    public Vector3 m_position;
    public Quaternion m_rotation;
    public float m_fieldOfView;

    public readonly bool IsDefault => m_position == Vector3.Zero && QuaterionIsDefault && m_fieldOfView == 0;
    public readonly bool QuaterionIsDefault => m_rotation == default;
}
