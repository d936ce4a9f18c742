namespace Tarvenor.Engine;

/// <summary>Keys that sort draws: by queue, then opaque objects by shared state, and transparent ones from back to front.</summary>
static class DrawKey
{
    const int TRANSPARENT = 3000;

    public static ulong Of(Material material, Mesh mesh, int part, int sortingOrder, float distance)
    {
        ulong queue = (ulong)Math.Clamp(material.Queue, 0, 0xFFF) << 52;
        if (material.Queue < TRANSPARENT)
            return queue | ((ulong)material.InstanceId & 0xFFFFFF) << 28 | ((ulong)mesh.InstanceId & 0xFFFFFF) << 4 | (uint)part & 0xF;
        ulong order = (ulong)Math.Clamp(sortingOrder + 0x8000, 0, 0xFFFF) << 32;
        return queue | order | ~BitConverter.SingleToUInt32Bits(Math.Max(distance, 0.01f));
    }

    /// <summary>For passes that draw only geometry, such as shadows.</summary>
    public static ulong Of(Mesh mesh, int part) => (ulong)mesh.InstanceId << 8 | (uint)part & 0xFF;
}
