namespace Tarvenor.WorldMap.Data;

/// <summary>Hands out the numbers by which pools recognise entity objects.</summary>
static class WmObjectIds
{
    const int MASK = (1 << 28) - 1;

    static int s_objectId;

    public static int Next() => Interlocked.Increment(ref s_objectId) & MASK;
}
