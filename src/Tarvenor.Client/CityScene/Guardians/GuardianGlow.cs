namespace Tarvenor.CityScene.Guardians;

/// On the model of a guardian: the colour of the part that shines, which tells its type. The stage around it takes it on.
public sealed class GuardianGlow : Component
{
    [Authored] public Color m_color;
}
