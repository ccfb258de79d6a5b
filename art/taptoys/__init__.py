"""What the tap games are made of: pieces, vessels, passers-by and painted places. The recipes are pictures/tapgame.py and pictures/tapplaces.py."""
