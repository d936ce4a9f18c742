namespace Tarvenor.Gallery.Island;

/// <summary>Turns its object around the upright axis.</summary>
sealed class SlowTurn : Component
{
    public float DegreesPerSecond = 3;

    protected override void OnFrame() => Transform.LocalAngles += new Vector3(0, DegreesPerSecond * Time.Delta, 0);
}
