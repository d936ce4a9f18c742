using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// <summary>The terrain of one sector.</summary>
public interface IGridData : IGridDataReader, IGridDataWriter, ITvSerializable;
