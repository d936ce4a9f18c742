/*
 * Packs the fields of a tile into a 32-bit word and those of a doodad into a 64-bit word, and
 * takes them apart again. In both records Pack and Unpack mirror each other, so a shift changed in
 * one must change in the other, and words already saved would then read differently. Unpack masks
 * each field to its width while Pack only shifts, so values must be in range before they are
 * packed.
 */
namespace Tarvenor.WorldMap.Data;

/// <summary>The bit layout of tiles and doodads in sector files.</summary>
public static class CompressedMapData
{
    /// <param name="Height">Level of the tile's lower left grid point, 0 to 7.</param>
    public readonly record struct TileData(byte Height, WmRotation.Rotation Rotation, WmRegionType Region, WmTileType Type, WmLakeType Lake, bool Blocked)
    {
        public static readonly TileData Blank = new(0, WmRotation.Rotation.Vector5, WmRegionType.Desert, WmTileType.Ground, WmLakeType.None, Blocked: true);

        public static TileData Unpack(uint word) => new(
            Height: (byte)(word >> 13 & 7),
            Rotation: (WmRotation.Rotation)(word >> 5 & 15),
            Region: (WmRegionType)(word >> 1 & 15),
            Type: (WmTileType)(word >> 9 & 15),
            Lake: (WmLakeType)(word >> 16 & 7),
            Blocked: (word & 1) != 0);

        /// <summary>
        /// A value too large for its field spills into the next: height 8 becomes 1 &lt;&lt; 16,
        /// the lowest bit of the lake type.
        /// </summary>
        public uint Pack() => (Blocked ? 1u : 0) | (uint)Region << 1 | (uint)Rotation << 5 | (uint)Type << 9 | (uint)Height << 13 | (uint)Lake << 16;
    }

    /// <summary>Scale and offsets are positions within the ranges that the doodad catalogue gives for the variation.</summary>
    public readonly record struct DoodadData(ushort X, ushort Y, byte Variation, ushort Scale, ushort OffsetX, ushort OffsetY, ushort Rotation)
    {
        public const ushort MAX_SCALE = 255, MAX_OFFSET = 255, MAX_ROTATION = 15;

        public static byte GetVariation(ulong word) => (byte)(word >> 24);

        public static DoodadData Unpack(ulong word) => new(
            X: (ushort)(word >> 12 & 0xFFF),
            Y: (ushort)(word & 0xFFF),
            Variation: GetVariation(word),
            Scale: (ushort)(word >> 32 & MAX_SCALE),
            OffsetX: (ushort)(word >> 40 & MAX_OFFSET),
            OffsetY: (ushort)(word >> 48 & MAX_OFFSET),
            Rotation: (ushort)(word >> 56 & MAX_ROTATION));

        /// <summary>
        /// The casts to ulong come before the shifts, because an int shifted by 32 is shifted by 0
        /// and would land on Y.
        /// </summary>
        public ulong Pack() =>
            Y | (ulong)X << 12 | (ulong)Variation << 24 | (ulong)Scale << 32 | (ulong)OffsetX << 40 | (ulong)OffsetY << 48 | (ulong)Rotation << 56;
    }
}
