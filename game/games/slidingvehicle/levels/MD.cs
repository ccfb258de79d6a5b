using System.Globalization;
using System.Xml.Serialization;

namespace Playhouse.Game.Games.SlidingVehicle;

/// <summary>The level file. Its elements have the names of these types and fields.</summary>
public sealed class MD
{
    public List<LD> ls = [];

    /// <summary>Boards as text: cells between ",", boards between ":".</summary>
    public static string FromListToString(List<int[]>? list) => string.Join(':', (list ?? []).Select(static board => string.Join(',', board)));

    public static List<int[]> FromStringToList(string? s) =>
        string.IsNullOrEmpty(s) ? [] : [.. s.Split(':').Select(static board => board.Split(',').Select(ToNumber).ToArray())];

    static int ToNumber(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);

    /// <summary>A level.</summary>
    public struct LD
    {
        /// <summary>Its number through all groups, from 1.</summary>
        public int lN;

        /// <summary>The vehicle that has to get out.</summary>
        public BT mB;

        /// <summary>The others. Their order gives them their ids, from 1.</summary>
        public List<BT> bs;

        /// <summary>Boards on the way to the solution at which hints aim first: -1 for an empty cell, else a vehicle's id.</summary>
        [XmlIgnore]
        public List<int[]> tBS;

        /// <summary>The same as text, for the file.</summary>
        public string tBSS;

        /// <summary>By id: the main vehicle has 0.</summary>
        public readonly BT[] Vehicles => [mB, .. bs];
    }
}
