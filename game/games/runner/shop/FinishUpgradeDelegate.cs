/*
 * Signature for handlers that are told which item an upgrade concerned.
 */
namespace Playhouse.Game.Games.Runner;

public delegate void FinishUpgradeDelegate(enumItemType item);
