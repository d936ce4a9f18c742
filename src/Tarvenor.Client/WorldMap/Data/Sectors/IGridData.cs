using Tarvenor.Net.Serialization;

namespace Tarvenor.WorldMap.Data;

/// The terrain of one sector.
public interface IGridData : IGridDataReader, IGridDataWriter, ITvSerializable;
