/*
 * Lists the editions a game can present itself as; Machine reports Android.
 */
namespace Playhouse.Engine.Device;

public enum Platform { Android, IOS, WindowsPhone, Desktop }
