using System.Runtime.InteropServices;

namespace Tarvenor.Engine;

/// What differs between renderers that are drawn in one go: colour and place.
[StructLayout(LayoutKind.Sequential)]
readonly struct InstanceData(Color32 tint, in Matrix4x4 place)
{
    public readonly Color32 Tint = tint;
    public readonly Matrix4x4 Place = place;
}
