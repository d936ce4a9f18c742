using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// <summary>The per-instance data of renderers that are drawn in one call: colour and transformation.</summary>
[StructLayout(LayoutKind.Sequential)]
readonly struct InstanceData(Color32 tint, in Matrix4x4 place)
{
    public readonly Color32 Tint = tint;
    public readonly Matrix4x4 Place = place;
}
